using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Small arrowheads between the cells whose pieces don't fall downwards. They show the way while no gravity wave runs.</summary>
static class GravityMarks
{
    internal const string Picture = "Obstacles/flowMark";

    internal static void AddTo(Board board)
    {
        foreach (var cell in board.Cells())
            if (cell is { IsActiveAndNotSpawner: true, GravitationDirection: not Direction.Down } && FlowsIntoNeighbor(board, cell))
                Mark(cell);
    }

    /// <summary>The rim, an exit or a teleport leaves no room for a mark.</summary>
    static bool FlowsIntoNeighbor(Board board, Cell cell) =>
        board.GravitationManager.GetCloseCell(cell, Direction.Down) is { IsActiveAndNotSpawner: true } neighbor
        && neighbor == board.GravitationManager.GetNextCell(cell);

    /// <summary>On the edge, since a piece hides the middle of its cell, and over grass and other floors.</summary>
    static void Mark(Cell cell)
    {
        var step = cell.GravitationDirection.ToStep();
        var mark = cell.Owner.AddChild("GravityMark").Add<SpriteRenderer>();
        mark.Sprite = Sprite.Named(Picture);
        mark.SortingLayerName = TarvoSortingLayerNames.FxProtectionsUpper;
        mark.Transform.LocalPosition = new Vector3(step.x, step.y, 0) * (Cell.Size / 2);
        mark.Transform.Angle = Rotations.AngleOf(new Vector2(step.x, step.y));
    }
}
