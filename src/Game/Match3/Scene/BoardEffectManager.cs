using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Highlights one cell of the board at a time: the first of a swap by two taps.</summary>
public class BoardEffectManager : BoardManager
{
    public FxType highlightFxType = FxType.ObjectHighlight;

    SceneObject? highlightFx;

    public void AddHighlightEffect(Cell cell)
    {
        DestroyHighlightEffect();
        highlightFx = Visuals.Library[highlightFxType, cell.Transform, cell.Transform.Position];
    }

    public void DestroyHighlightEffect()
    {
        highlightFx.Destroy();
        highlightFx = null;
    }

    public void board_OnCellTapped(Cell? cell, bool isHighlight)
    {
        if (isHighlight && cell is not null)
            AddHighlightEffect(cell);
        else
            DestroyHighlightEffect();
    }

    protected override void OnEnabled()
    {
        board.OnCellTapped += board_OnCellTapped;
        Match3Manager.Instance.LevelCompleted += DestroyHighlightEffect;
    }

    protected override void OnDisabled()
    {
        board.OnCellTapped -= board_OnCellTapped;
        Match3Manager.InstanceIfExist?.LevelCompleted -= DestroyHighlightEffect;
    }
}
