using Engine;

namespace Modules.Match3;

/// <summary>Changes to a live board for level editors; play uses none of them. Such a board needs no managers.</summary>
public static class BoardEditing
{
    /// <summary>Makes a bare grid of that size, with one more row on top for spawners.</summary>
    public static void CreateCells(this Board board, Vector2Int boardSize)
    {
        board.Grid.CreateCellsInternal(boardSize.x, boardSize.y + 1);
        board.UpdateTiles();
    }

    public static Wall? CreateWall(this Board board, int x, int y, Direction direction, WallType type) =>
        Wall.Create(board[x, y], direction, board.CellObjectsParent, type);

    /// <summary>Pieces leave the first cell along its gravity and enter the second along that cell's.</summary>
    public static void CreatePairTeleport(this Board board, int firstX, int firstY, int secondX, int secondY, int id)
    {
        var from = board[firstX, firstY];
        var to = board[secondX, secondY];
        var entry = Teleport.Create(from, from.GravitationDirection, board.CellObjectsParent, TeleportType.In, id);
        var exit = Teleport.Create(to, to.GravitationDirection.Opposite(), board.CellObjectsParent, TeleportType.Out, id);
        if (entry is not null && exit is not null)
            BoardBuilder.CreatePairTeleportConnection(entry, exit);
    }
}
