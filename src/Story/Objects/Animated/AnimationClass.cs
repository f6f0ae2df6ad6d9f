namespace Modules.Story;

/// <summary>A named group of animations, as authoring tools list them. Not used by the game.</summary>
public class AnimationClass
{
    public string? animationClassName;
    public List<AnimationPairName> pairName = [];
}
