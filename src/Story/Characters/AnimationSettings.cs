namespace Modules.Story;

/// <summary>An animation's name and time scale.</summary>
public class AnimationSettings
{
    public string? animationName;
    public float animationTimeScale;
}
