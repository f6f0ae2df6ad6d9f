/*
 * Connects a skeleton to the controller that Initialize creates and forwards animation calls to
 * it, so Initialize has to run before any of them.
 */
using Engine;
using Engine.Animation;

namespace Modules.Story;

/// <summary>An animal or a prop with a skeleton.</summary>
public class AnimatedObject : StoryObject<AnimatedObject, SceneAnimatedObjectData, StateAnimatedObjectData>, IAnimatableObject
{
    public SkeletonAnimator skeletonAnimation = null!;

    AnimatedObjectController? controller;

    public SkeletonAnimator Animation => skeletonAnimation;

    protected override AnimatedObjectController Driver => controller!;

    public static AnimatedObject Create(Transform parent, SceneAnimatedObjectData sceneData) => Create(sceneData.type, parent, sceneData);

    public override void Initialize(SceneAnimatedObjectData sceneData)
    {
        base.Initialize(sceneData);
        // An object that is initialized again still has its earlier controller; without detaching,
        // both would react to the Completed event of the same skeleton.
        controller?.Detach();
        controller = new AnimatedObjectController(this);
    }

    public virtual void PlayAnimationSequence(StoryObjectAnimationSetData animationSetData) => Driver.PlayAnimationSequence(animationSetData);

    public void SetAction(string action) => Driver.SetAction(action);

    public override void StopAnimations() => Driver.StopAnimations();
}
