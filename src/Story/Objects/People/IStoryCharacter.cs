using Engine;
using Engine.Animation;

namespace Modules.Story;

/// <summary>A person whose animations a story or a screen plays.</summary>
public interface IStoryCharacter : IAnimatableObject
{
    SkeletonAnimator SkeletonAnimation { get; }

    Transform Transform { get; }

    void PlayAnimation(StoryObjectAnimationData animationData);
}
