namespace Modules.Story;

/// <summary>An animation and the one that follows it.</summary>
public class AnimationPairName
{
    public string? animationName;
    public string? nextAnimationName;
}
