using Engine;
using Engine.Animation;
using Engine.Tweens;
using Modules.Story;

namespace Quenlith.Story;

/// <summary>One won star: its clip lifts it out of the play button, then it flies into the counter and is credited.</summary>
public class StarFlyAnimation : Component
{
    const string FlightSound = "StarFly";
    const string LandingSound = "GoalReached";
    const float CounterScale = 1.3f;
    const float CounterSeconds = 0.1f;

    /// <summary>Its events call <see cref="OnChangeTransform"/> and <see cref="OnComplete"/>.</summary>
    public ClipPlayer flyAnimation = null!;

    public SceneObject trailObject = null!;
    public AnimationCurve? xMoveCurve;
    public AnimationCurve? yMoveCurve;

    /// <summary>Ends at 0, so that the counter returns to its size.</summary>
    public AnimationCurve? scaleCurve;

    Transform changeTransform = null!;
    Transform scaleTransform = null!;

    /// <param name="scaleTransform">The counter, which swells when the star lands.</param>
    /// <param name="changeTransform">The counter's icon, where it lands.</param>
    public void Initialize(Transform scaleTransform, Transform changeTransform)
    {
        this.scaleTransform = scaleTransform;
        this.changeTransform = changeTransform;
        flyAnimation.Play();
    }

    public void OnChangeTransform()
    {
        var seconds = flyAnimation.Length - flyAnimation.Time;
        Transform.SetParent(changeTransform);
        trailObject.SetActive(true);
        AudioManager.PlayIfNamed(FlightSound);
        StoryTweens.NewSequence().Unscaled()
            .Append(Transform.LocalMoveXTo(0, seconds).Ease(xMoveCurve))
            .Join(Transform.LocalMoveYTo(0, seconds).Ease(yMoveCurve))
            .Append(scaleTransform.ScaleTo(CounterScale, CounterSeconds).Ease(scaleCurve))
            .Call(Credit);
    }

    public void OnComplete() => Owner.Destroy();

    static void Credit()
    {
        AudioManager.PlayIfNamed(LandingSound);
        StatisticsManager.Instance.CreditWonStars(most: 1);
    }
}
