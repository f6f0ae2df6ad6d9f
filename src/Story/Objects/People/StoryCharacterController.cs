using Engine;
using Engine.Animation;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Poses and animates a person. She walks in one plain move and plays no tweens of her record.</summary>
public class StoryCharacterController(IStoryCharacter character)
    : BaseAnimatedObjectController<StateCharacterData>(character.Transform, character.SkeletonAnimation)
{
    public override bool IsLeftOriented
    {
        set
        {
            base.IsLeftOriented = value;
            skeletonAnimation.Apply();
        }
    }

    public override void Move(StateCharacterData data, Action? callback)
    {
        if (data.time <= 0 || Floats.AreNearlyEqual(data.position, transform.Position))
            return;

        SetAction(data.movingAnimation);
        FlipOnMove(data);
        StartSequence()
            .Append(transform.LocalMoveTo(data.position, data.time).Ease(data.curveType))
            .Join(transform.LocalRotateTo(data.rotation, data.time))
            .Join(transform.ScaleTo(data.scale, data.time))
            .Call(() => EndWalk(data));
    }

    public override float CalculateTweenTime(StateCharacterData data) => data.time;

    /// <summary>Loops one animation at the given speed. An unknown name changes nothing.</summary>
    public void PlayAnimation(StoryObjectAnimationData step)
    {
        var info = GetAnimationInfo(step);
        if (GetAnimation(info) is not { } animation)
            return;

        var track = PlayOnMainTrack(animation.Name, isLooped: true);
        track.TimeScale = info.TimeScale;
        track.MixDuration = info.MixDuration;
    }

    void EndWalk(StateCharacterData data)
    {
        IsLeftOriented = data.leftOriented;

        // A walk that the reader skips ends just after the state's own animations have begun, which go on.
        if (skeletonAnimation.AnimationName == data.movingAnimation)
            SetAction(data.afterMovingAnimation);
    }

    static AnimationInfo GetAnimationInfo(StoryObjectAnimationData step) =>
        new(step.name, step.timeScale, CharacterAnimationType.Animation, step.mixDuration);

    SkeletonAnimation? GetAnimation(AnimationInfo info) =>
        string.IsNullOrEmpty(info.Name) ? null : skeletonAnimation.Skeleton.Data.FindAnimation(info.Name);

    readonly record struct AnimationInfo(string? Name, float TimeScale, CharacterAnimationType ChosenAnimationType, float MixDuration);
}
