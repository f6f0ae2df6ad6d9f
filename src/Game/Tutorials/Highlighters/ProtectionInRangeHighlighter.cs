using Engine;
using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>The cells within a range that have layers of some kinds.</summary>
public sealed class ProtectionInRangeHighlighter : ProtectionHighlighter
{
    public Vector2Int startCellInRangeIndex;
    public Vector2Int endCellInRangeIndex;

    public override IEnumerable<Cell> GetCells() => base.GetCells().Where(cell => IsWithIn(cell, startCellInRangeIndex, endCellInRangeIndex));
}
