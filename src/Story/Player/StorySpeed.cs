using Engine;

namespace Modules.Story;

/// <summary>Sets the time scale for skipping. It never ends a pause (scale 0); only the game does that.</summary>
public static class StorySpeed
{
    public const float Normal = 1;
    public const float Fastest = 100;

    public static void Set(float scale)
    {
        if (Time.Scale > 0 && scale > 0)
            Time.Scale = scale;
    }
}
