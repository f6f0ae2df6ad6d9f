/*
 * Turns the marked cells of one layer into quarter tiles. GenerateTiles drops the cached
 * membership of marked cells, then draws them, margin included. For each cell drawn, its 3 x 3
 * region is loaded, and each quarter's neighbours are looked up in it, matched to a sprite and
 * written to the tilemap. The region is one buffer that the next cell overwrites. Marks are only
 * read here; the caller resets them afterwards.
 */
using Engine;
using Engine.Drawing;

namespace Modules.Match3;

/// <summary>Writes the tiles of a layer's marked cells, so that the cells of the layer form one surface with one outline.</summary>
sealed class SpriteForTileResolver
{
    readonly Board board;
    readonly TilePatternCollection patternCollection;
    readonly Sprites8x8 spriteMap;
    readonly CellFuncCache cellFuncCache;
    readonly Cells3x3 region = new();

    /// <summary>Whether an entry of the region belongs to the layer.</summary>
    readonly Func<Vector2Int, bool> belongs;

    /// <summary>Cells beyond the board that get tiles: the outer parts of a sheet draw there.</summary>
    readonly int margin;

    internal SpriteForTileResolver(Board board, TilemapDescription data, TilePatternCollection patternCollection, Func<Cell, bool> cellFunc)
    {
        this.board = board;
        this.patternCollection = patternCollection;
        spriteMap = SpriteMap8x8Generator.GetMap(data.sprites, data.hasOuter, data.hasInner, data.hasCorners);
        cellFuncCache = new CellFuncCache(board, cellFunc);
        // Takes region coordinates, not board ones, and answers for the cells loaded last, so
        // GetCellRegion must run first.
        belongs = entry => cellFuncCache.Call(region[entry.x, entry.y]);
        margin = data.hasOuter ? 1 : 0;
    }

    internal void GenerateTiles(TileLayer tilemap, CellStateRegistry marks, Color meshBaseColor)
    {
        // This needs its own pass, because drawing a cell also asks about neighbours later in the
        // order, whose old answers must be gone by then.
        for (var y = 0; y < board.Height; y++)
            for (var x = 0; x < board.Width; x++)
                if (marks.DoesNeedRebuild(x, y))
                    cellFuncCache.Reset(x, y);

        for (var y = -margin; y < board.Height + margin; y++)
            for (var x = -margin; x < board.Width + margin; x++)
                if (marks.DoesNeedRebuild(x, y))
                    DrawCell(tilemap, new Vector2Int(x, y), meshBaseColor);
    }

    void GetCellRegion(Vector2Int origin)
    {
        for (var y = 0; y < Cells3x3.Size; y++)
            for (var x = 0; x < Cells3x3.Size; x++)
                region[x, y] = GetNeighborCell(origin + new Vector2Int(x - 1, y - 1));
    }

    Cell? GetNeighborCell(Vector2Int place) => board.IsCorrectCellId(place.x, place.y) ? board[place.x, place.y] : null;

    void DrawCell(TileLayer tilemap, Vector2Int cell, Color meshBaseColor)
    {
        GetCellRegion(cell);
        if (region.IsEmpty())
            return;

        // Call is false for a null host, so CenterColor is read only from a real cell; a cell
        // outside the layer draws its outline in the plain base colour.
        var color = cellFuncCache.Call(region.HostCell) ? region.HostCell!.CenterColor * meshBaseColor : meshBaseColor;
        for (var quarter = TileNeighbors.Position.LeftDown; quarter <= TileNeighbors.Position.RightDown; quarter++)
        {
            var neighbors = TileNeighbors.Of(Vector2Int.One, quarter, belongs);
            var (x, y) = neighbors.ComputeTilemapIndex(cell);
            if (neighbors.IsEmpty)
            {
                // Clears a tile left from when the layer still touched this corner.
                tilemap.SetTile(x, y, null);
                continue;
            }

            var item = tilemap.GetTile(x, y) as TilemapItem ?? new TilemapItem();
            item.Sprite = patternCollection.GetTileSprite(neighbors, spriteMap);
            item.Color = color;
            tilemap.SetTile(x, y, item);
        }
    }
}
