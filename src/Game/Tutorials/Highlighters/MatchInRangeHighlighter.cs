using Engine;
using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>The cells of the move that the tutorial teaches, if both swapped pieces lie within a range.</summary>
public sealed class MatchInRangeHighlighter : BaseHighliter
{
    public Vector2Int startCellInRangeIndex;
    public Vector2Int endCellInRangeIndex;

    public override IEnumerable<Cell> GetCells() =>
        matchesInfo.Where(match => IsInRange(match.replacingObject) && IsInRange(match.matchPartObject)).SelectMany(match => match.GetCells());

    bool IsInRange(BoardObject? piece) => IsWithIn(piece?.Cell, startCellInRangeIndex, endCellInRangeIndex);
}
