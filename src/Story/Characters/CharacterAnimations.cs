namespace Modules.Story;

/// <summary>Animations for a character to play, and those to follow them.</summary>
public class CharacterAnimations
{
    public List<AnimationSettings> animationName = [];
    public List<AnimationSettings> nextAnimationName = [];
}
