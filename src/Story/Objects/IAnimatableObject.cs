namespace Modules.Story;

/// <summary>A scene object with a skeleton.</summary>
public interface IAnimatableObject
{
    void PlayAnimationSequence(StoryObjectAnimationSetData animationSetData);
}
