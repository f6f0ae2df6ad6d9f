using Engine;
using Modules.Match3;

namespace Quenlith.BoardAnalysis;

/// <summary>
/// The boundary walk for the objects of a match, which the game does not support: use <see cref="CellPolygonCreator.SetRegion"/>.
/// Not used by the game.
/// </summary>
public sealed class ObjectPolygonCreator : CellPolygonCreator
{
    /// <exception cref="NotImplementedException">Always.</exception>
    public ObjectPolygonCreator(Board board, Vector2Int normal, MatchInfo match) : base(board, normal) => throw new NotImplementedException(
        $"Cannot outline the objects of a {match.matchType} match; pass its cells to {nameof(CellPolygonCreator)}.{nameof(SetRegion)}.");

    protected override bool IsCellCoordinatesSuitable(int x, int y) => board.IsCellInLevelPart(x, y);
}
