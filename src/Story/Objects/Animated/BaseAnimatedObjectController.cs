using Engine;
using Engine.Animation;

namespace Modules.Story;

/// <summary>Extends pose and motion with playing a skeleton's animations in sequence.</summary>
public class BaseAnimatedObjectController<T> : StoryObjectController<T> where T : StateObjectData
{
    public const float AnimationMixDuration = 0.25f;

    const int MainTrack = 0;

    protected readonly SkeletonAnimator skeletonAnimation;

    Queue<StoryObjectAnimationData> storyObjectAnimations = [];
    Track? currentAnimation;

    protected BaseAnimatedObjectController(Transform transform, SkeletonAnimator skeletonAnimation) : base(transform)
    {
        this.skeletonAnimation = skeletonAnimation;
        skeletonAnimation.Completed += OnTrackCompleted;
    }

    /// <summary>Raised when a step of a set has ended and the next one starts.</summary>
    public event Action? OnAnimationEnded;

    public override bool IsLeftOriented
    {
        get => skeletonAnimation.Skeleton.ScaleX < 0;
        set => skeletonAnimation.Skeleton.ScaleX = value ? -1 : 1;
    }

    /// <summary>Stops listening to the skeleton, which another controller takes over.</summary>
    public void Detach() => skeletonAnimation.Completed -= OnTrackCompleted;

    public override void SetAction(string? action)
    {
        if (!string.IsNullOrEmpty(action) && CheckAnimation(action))
            PlayOnMainTrack(action, isLooped: true).MixDuration = AnimationMixDuration;
    }

    /// <summary>Plays each step once and loops the last.</summary>
    public void PlayAnimationSequence(StoryObjectAnimationSetData set)
    {
        storyObjectAnimations = new Queue<StoryObjectAnimationData>(set.Animations);
        if (storyObjectAnimations.Count == 0)
            StopAnimations();
        else
            PlayNextStep();
    }

    public void StopAnimations() => skeletonAnimation.Tracks.Rest(MainTrack, AnimationMixDuration);

    /// <summary>A loop that is already playing continues. In that case, and for an unknown name, returns a detached track.</summary>
    public Track SetAnimation(string? animationName, bool isLooped, float timeScale, float mixDuration)
    {
        if (skeletonAnimation.AnimationName == animationName && skeletonAnimation.loops == isLooped && skeletonAnimation.timeScale == timeScale)
            return new Track();

        skeletonAnimation.Tracks.TimeScale = timeScale;
        var track = CheckAnimation(animationName) ? PlayOnMainTrack(animationName!, isLooped) : new Track();
        track.MixDuration = mixDuration;
        return track;
    }

    protected Track PlayOnMainTrack(string animation, bool isLooped) => skeletonAnimation.Tracks.Play(MainTrack, animation, isLooped);

    bool CheckAnimation(string? name)
    {
        var exists = skeletonAnimation.Skeleton.Data.FindAnimation(name ?? "") is not null;
        if (!exists)
            Log.Warning($"Animation with name {name} doesn't exists in {skeletonAnimation}");
        return exists;
    }

    void OnTrackCompleted(Track track)
    {
        if (storyObjectAnimations.Count == 0 || track != currentAnimation)
            return;

        OnAnimationEnded?.Invoke();
        PlayNextStep();
    }

    void PlayNextStep()
    {
        var step = storyObjectAnimations.Dequeue();
        currentAnimation = SetAnimation(step.name, isLooped: storyObjectAnimations.Count == 0, step.timeScale, step.mixDuration);
    }
}
