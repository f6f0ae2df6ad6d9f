using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Drops its object out of view at the win, and fades the effects, which would stay behind where the finale is cut short.</summary>
public class Match3BackControl : WinListener
{
    const float BelowTheScreen = -2000;
    const float DropSeconds = 0.3f;
    const float FadeSeconds = 0.15f;

    protected override void OnWin()
    {
        Transform.MoveYTo(BelowTheScreen, DropSeconds).Ease(Ease.InQuad);
        foreach (var effect in Scenes.FindAll<FxHandler>())
            effect.Owner.FindAllInChildren<Visual>().ForEach(static visual => visual.FadeTo(0, FadeSeconds));
    }
}
