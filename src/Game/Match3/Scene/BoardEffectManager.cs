using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Highlights one cell of the board at a time: the first of a swap by two taps.</summary>
public class BoardEffectManager : BoardManager
{
    public FxType highlightFxType = FxType.ObjectHighlight;

    SceneObject? highlightFx;
    Cell? highlightedCell;

    public void AddHighlightEffect(Cell cell)
    {
        DestroyHighlightEffect();
        highlightFx = Visuals.Library[highlightFxType, cell.Transform, cell.Transform.Position];
        highlightedCell = cell;
    }

    public void DestroyHighlightEffect()
    {
        highlightFx.Destroy();
        highlightFx = null;
        highlightedCell = null;
    }

    public void board_OnCellTapped(Cell? cell, bool isHighlight)
    {
        if (isHighlight && cell is not null)
            AddHighlightEffect(cell);
        else
            DestroyHighlightEffect();
    }

    protected override void OnEnabled() => board.OnCellTapped += board_OnCellTapped;

    protected override void OnDisabled() => board.OnCellTapped -= board_OnCellTapped;

    /// <summary>The board keeps a selection that no swap can follow any more, in a part that is not in play or after the win.</summary>
    protected override void OnFrame(float deltaTime)
    {
        if (highlightedCell is { } cell && (!board.IsCellInLevelPart(cell.X, cell.Y) || board.TargetManager.AreAllTargetsDone))
            DestroyHighlightEffect();
    }
}
