using Engine;
using Engine.Drawing;

namespace Desktop.Gallery;

/// <summary>
/// Lays the surface under a board's cells: each quarter of a cell takes the picture that has the same cells around it in the
/// drawn sheet, which shows a ring of eight cells.
/// </summary>
static class BoardSurface
{
    const int Cell = 128;
    const int SheetSize = 8;

    /// <summary>The rows of the board, top row first; a dot is no cell.</summary>
    internal static TileLayer Add(string[] rows, Transform parent)
    {
        var layer = new SceneObject("Surface", parent).Add<TileLayer>();
        (layer.CellSize, layer.TileScale, layer.SortingLayerName) = (Cell / 2, Cell / 2, "Plane");
        Lay(layer, rows);
        return layer;
    }

    internal static void Lay(TileLayer layer, string[] rows)
    {
        // Half a cell more on each side takes in the rim.
        var (columns, lines) = (rows[0].Length * 2 + 2, rows.Length * 2 + 2);
        layer.Resize(columns, lines);
        layer.Transform.LocalPosition = new System.Numerics.Vector3(-columns, -lines, 0) * (Cell / 4f);
        for (var y = 0; y < lines; y++)
            for (var x = 0; x < columns; x++)
                if (Find(Around(rows, x, y), x, y) is { } number)
                    layer.SetTile(x, lines - 1 - y, new Tile(Sprite.Named($"Board/surface/{number:00}"), Color.White));
    }

    /// <summary>The number of the sheet's quarter for these surroundings; none for the emptiness around the board.</summary>
    static int? Find(Surroundings wanted, int x, int y)
    {
        string[] ring = ["***", "*.*", "***"];
        for (var row = y % 2; row < SheetSize; row += 2)
            for (var column = x % 2; column < SheetSize; column += 2)
                if (Around(ring, column, row) == wanted)
                    return row * SheetSize + column;

        return null;
    }

    /// <summary>Which cells there are at a quarter, counted from the upper left with half a cell of room.</summary>
    static Surroundings Around(string[] rows, int x, int y)
    {
        var (column, row) = ((x + 1) / 2 - 1, (y + 1) / 2 - 1);
        var (sideways, upright) = (column + (x % 2 == 0 ? 1 : -1), row + (y % 2 == 0 ? 1 : -1));
        var around = new Surroundings(Has(column, row), Has(sideways, row), Has(column, upright), Has(sideways, upright));

        return around switch
        {
            // Inside the surface the corner makes no difference, and cells that touch at a corner are joined there.
            { Own: true, Beside: true, Over: true } or { Own: true, Beside: false, Over: false, Across: true } => new(true, true, true, false),
            { Own: false, Beside: true, Over: true } => around with { Across = true },
            _ => around,
        };

        bool Has(int column, int row) =>
            row >= 0 && row < rows.Length && column >= 0 && column < rows[row].Length && rows[row][column] != '.';
    }

    readonly record struct Surroundings(bool Own, bool Beside, bool Over, bool Across);

    sealed record Tile(Sprite? Sprite, Color Color) : ITile;
}
