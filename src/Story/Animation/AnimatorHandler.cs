using Engine;
using Engine.Animation;

namespace Modules.Story;

/// <summary>Connects an object's animator state machine to its skeleton.</summary>
public class AnimatorHandler : Component
{
    public Animator? animator;
    public int animatorSpeed = 1;
    public SkeletonAnimator skeletonAnimation = null!;

    /// <summary>Raised when an animation of the skeleton reaches its end or the end of a loop.</summary>
    public event Action<Track>? OnAnimationComplete;

    public SkeletonAnimator SkeletonAnimation => skeletonAnimation;

    Animator? ActiveAnimator => animator.IsAlive() && Owner.IsActiveInHierarchy ? animator : null;

    public Track SetAnimation(string animationName, bool isLoop, int trackIndex) =>
        skeletonAnimation.Tracks.Play(trackIndex, animationName, isLoop);

    public Track AddAnimation(string animationName, bool isLoop, int trackIndex) =>
        skeletonAnimation.Tracks.Queue(trackIndex, animationName, isLoop);

    public void SetTrigger(string parameterName) => ActiveAnimator?.SetTrigger(parameterName);

    public void ResetTrigger(string parameterName) => ActiveAnimator?.ResetTrigger(parameterName);

    protected override void OnStarted() => animator?.speed = animatorSpeed;

    protected override void OnEnabled() => skeletonAnimation.Completed += RaiseComplete;

    protected override void OnDisabled() => skeletonAnimation.Completed -= RaiseComplete;

    void RaiseComplete(Track track) => OnAnimationComplete?.Invoke(track);
}
