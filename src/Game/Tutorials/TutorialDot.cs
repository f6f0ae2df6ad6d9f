using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Tweens;

namespace Quenlith.Tutorial;

/// <summary>Invites the reader of a story to tap once she has looked at a line for a while.</summary>
public class TutorialDot : Component
{
    /// <summary>Seconds before it appears.</summary>
    public float activityInterval = 1;

    /// <summary>Shows nothing on its first frame.</summary>
    public ClipPlayer dotAnimation = null!;

    Tween? delayCallTween;

    /// <summary>Starts the countdown. The dot stays where its screen has placed it.</summary>
    public void Initialize(Transform parent)
    {
        StopDynamic(complete: false);
        delayCallTween = new Sequence().Wait(activityInterval).Call(Play).Unscaled().WithTarget(this);
    }

    public void StopDynamic(bool complete)
    {
        delayCallTween?.Kill(complete);
        delayCallTween = null;
        dotAnimation.speed = 0;
        dotAnimation.Rewind();
        dotAnimation.Sample();
    }

    public void ShiftPosition(Vector3 shift) => Transform.Position += shift;

    protected override void OnDestroyed() => delayCallTween?.Kill();

    void Play()
    {
        dotAnimation.speed = 1;
        dotAnimation.Play();
    }
}
