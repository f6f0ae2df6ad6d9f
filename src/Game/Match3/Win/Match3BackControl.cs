using Engine.Tweens;

namespace Quenlith.Match3;

/// <summary>Drops its object out of view at the win.</summary>
public class Match3BackControl : WinListener
{
    const float BelowTheScreen = -2000;
    const float DropSeconds = 0.3f;

    protected override void OnWin() => Transform.MoveYTo(BelowTheScreen, DropSeconds).Ease(Ease.InQuad);
}
