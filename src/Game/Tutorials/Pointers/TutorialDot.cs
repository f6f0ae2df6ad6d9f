using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Tweens;

namespace Quenlith.Tutorial;

/// <summary>The dot that begins to pulse when a story has waited a while for a tap. It stays where its screen has put it.</summary>
public sealed class TutorialDot : TutorialNotifier
{
    /// <summary>Its first frame shows nothing.</summary>
    public ClipPlayer dotAnimation = null!;

    Sequence? delayCallTween;

    public override void Initialize(Transform parent)
    {
        StopDynamic(complete: false);
        delayCallTween = new Sequence().Wait(activityInterval).Call(Pulse).Unscaled();
    }

    public override void StopDynamic(bool complete)
    {
        base.StopDynamic(complete);
        delayCallTween?.Kill(complete);
        delayCallTween = null;
        dotAnimation.Rewind();
        dotAnimation.speed = 0;
        dotAnimation.Sample();
    }

    public override void ShiftPosition(Vector3 positionShift) => Transform.Position += positionShift;

    protected override void OnDestroyed() => delayCallTween?.Kill();

    void Pulse()
    {
        delayCallTween = null;
        dotAnimation.speed = 1;
        dotAnimation.Play();
    }
}
