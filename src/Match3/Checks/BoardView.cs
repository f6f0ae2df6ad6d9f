using Engine;
using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>The cells of a stored board by column and row, and everything on them.</summary>
sealed class BoardView(BoardData board)
{
    public int Width => board.Width;

    public int Height => board.Height;

    /// <summary>All cell coordinates, the bottom row first.</summary>
    public IEnumerable<Vector2Int> Places => board.Cells!.Select((_, i) => new Vector2Int(i % Width, i / Width));

    public CellData this[Vector2Int place] => board.CellAt(place.x, place.y);

    public bool Contains(Vector2Int place) => place.x >= 0 && place.x < Width && place.y >= 0 && place.y < Height;

    /// <summary>Whether the cell is playable: on the board, active and without a spawner.</summary>
    public bool IsField(Vector2Int place) => Contains(place) && this[place] is { IsActive: true, HaveSpawner: false };

    /// <summary>The objects that lie on the board when the level starts.</summary>
    public IEnumerable<(Vector2Int place, BoardObjectData content)> Contents =>
        Places.Where(place => this[place].Content is not null).Select(place => (place, this[place].Content!));

    public IEnumerable<Vector2Int> Spawners => Places.Where(place => this[place].HaveSpawner);

    /// <summary>The edges between columns first, as the board reads them.</summary>
    public IEnumerable<BorderObjectData> Borders =>
        new[] { board.HorizontalCellObjectDatas, board.VerticalCellObjectDatas }
            .SelectMany(grid => grid?.Cast<CellObjectData?>() ?? [])
            .Select(edge => edge?.BorderObjectData)
            .OfType<BorderObjectData>();

    /// <summary>The cells from which artifacts leave the board.</summary>
    public IEnumerable<Vector2Int> Exits => Borders.OfType<ArtifactExitObjectData>().Select(exit => new Vector2Int(exit.X, exit.Y)).Where(IsField);

    /// <summary>The left halves of the spawner pairs out of which a big artifact comes down.</summary>
    public IEnumerable<Vector2Int> WideSpawners => Spawners.Where(place => new[] { place, place + Vector2Int.Right }
        .All(half => Contains(half) && this[half] is { HaveSpawner: true, GravitationDirection: Direction.Down }));

    /// <summary>Identifies an edge by the sum of the coordinates of the two cells that share it.</summary>
    public Vector2Int EdgeOf(BorderObjectData border)
    {
        var place = new Vector2Int(border.X, border.Y);
        var side = border switch
        {
            WallObjectData wall => wall.Direction,
            TeleportObjectData teleport => teleport.Direction,
            _ => this[place].GravitationDirection,
        };
        return place * 2 + side.ToStep();
    }

    public LevelPlace PlaceOf(Vector2Int place) => LevelPlace.Cell(place, Width);
}
