using Engine;
using Engine.Tweens;

namespace Quenlith.Match3;

/// <summary>At the win the room sinks and the heroine rises, as if the view were lifted.</summary>
public class Match3Paralax : WinListener
{
    public const float Shift = 200;

    const float Delay = 0.3f;
    const float Seconds = 0.9f;

    public Transform backgroundTransform = null!;
    public Transform? girlTransform;

    protected override void OnWin() => new Sequence()
        .Wait(Delay)
        .Append(backgroundTransform.LocalMoveYTo(-Shift, Seconds).Relative().Ease(Ease.InOutSine))
        .Join(girlTransform?.LocalMoveYTo(Shift, Seconds).Relative().Ease(Ease.InOutSine))
        .WithTarget(this);
}
