namespace Modules.Story;

/// <summary>An animation by its name, with its pace.</summary>
public class AnimationSettings
{
    public string? animationName;
    public float animationTimeScale;
}
