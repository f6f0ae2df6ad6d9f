using Engine;

namespace Modules.Story;

/// <summary>The time scale as a story may set it: never out of a pause, which is the game's to end.</summary>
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
