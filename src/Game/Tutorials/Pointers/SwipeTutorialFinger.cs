using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Quenlith.Tutorial;

/// <summary>A finger that repeatedly swipes from one point to another. It stops while the game is paused.</summary>
public sealed class SwipeTutorialFinger : TutorialNotifier
{
    const float SwipeDuration = 1;

    public Vector3 From { get; private set; }

    public Vector3 To { get; private set; }

    public override void Initialize(Vector3 firstPosition, Vector3 secondPosition)
    {
        From = firstPosition with { Z = Transform.Position.Z };
        To = secondPosition with { Z = Transform.Position.Z };
        Transform.Position = From;
        image.Alpha = 0;
        sequence = new Sequence()
            .Wait(Pause)
            .Append(image.FadeTo(1, FadeDuration))
            .Append(Transform.MoveTo(To, SwipeDuration).Ease(Ease.InOutSine))
            .Append(image.FadeTo(0, FadeDuration))
            .Looped();
    }
}
