using Engine;
using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>The cells within a range that hold objects of some kinds.</summary>
public sealed class BoardObjectInRangeHighlighter : BoardObjectHighlighter
{
    public Vector2Int startCellInRangeIndex;
    public Vector2Int endCellInRangeIndex;

    public override IEnumerable<Cell> GetCells() => base.GetCells().Where(cell => IsWithIn(cell, startCellInRangeIndex, endCellInRangeIndex));
}
