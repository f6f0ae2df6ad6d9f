using Engine.Interface;
using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>Explains the goals. When it ends, the pieces that count for them pulse once.</summary>
public sealed class TargetTutorial : UiElementTutorial
{
    public override void ForcePass()
    {
        base.ForcePass();
        Board.HintManager.HideHint(isImmediately: true);
        foreach (var cell in Board.Cells())
            if (cell is { IsSuitableForMatch: true, Content: { } piece } && Board.TargetManager.IsObjectTarget(piece))
                piece.StartHighlight(null);
    }

    protected override RectTransform HighlighteObject() => Match3Screen.TargetOrMovesFadeTransform;
}
