using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Modules.Match3;

/// <summary>One tiled layer of a board: four tiles for each cell, and a margin of one cell all round for the outline.</summary>
public sealed class TilemapUnit
{
    /// <summary>Tiles along one side of a cell.</summary>
    public const int Scale = 2;

    /// <summary>Tiles of margin on each side.</summary>
    public const int BorderOffset = 2;

    public const int TileSize = 64;

    const float SingleSpriteScale = 0.5f;

    readonly TilemapDescription description;
    readonly TilePatternCollection tilePatternCollection;
    readonly CellStateRegistry cellStateRegistry;
    readonly SpriteForTileResolver resolver;
    bool editorMode;

    /// <param name="cellFunc">Whether a cell belongs to the layer.</param>
    internal TilemapUnit(Board board, TilemapDescription description, Func<Cell, bool> cellFunc, TilemapUid uid)
    {
        this.description = description;
        tilePatternCollection = new TilePatternCollection(description.useDiagonalBridge);
        Tilemap = CreateTilemap(board, $"Tilemap {uid.Id}");
        cellStateRegistry = new CellStateRegistry(board.Width, board.Height);
        resolver = new SpriteForTileResolver(board, description, tilePatternCollection, cellFunc);
    }

    public TileLayer Tilemap { get; }

    /// <summary>Redraws the marked cells, if there are any.</summary>
    public void Update()
    {
        if (!cellStateRegistry.DoesNeedAnyRebuild)
            return;

        var color = editorMode ? description.meshBaseColor.WithAlpha(description.levelEditorOpacity) : description.meshBaseColor;
        resolver.GenerateTiles(Tilemap, cellStateRegistry, color);
        cellStateRegistry.ResetTo(RebuildType.Skip);
    }

    public void Destroy() => Tilemap.Owner.Destroy();

    /// <summary>Marks a cell and its eight neighbours.</summary>
    public void RegisterNeedRebuild(int cellX, int cellY) => cellStateRegistry.RegisterNeedRebuild(cellX, cellY);

    public void RegisterNeedRebuildAll() => cellStateRegistry.ResetTo(RebuildType.Rebuild);

    /// <summary>Visits the tiles that a cell has, the lower row first.</summary>
    public void ForeachTilemapItem(int cellX, int cellY, Action<TilemapItem> func)
    {
        for (var y = 0; y < Scale; y++)
            for (var x = 0; x < Scale; x++)
                if (Tilemap.GetTile(Scale * cellX + BorderOffset + x, Scale * cellY + BorderOffset + y) is TilemapItem item)
                    func(item);
    }

    /// <summary>Draws the layer as the level editor shows it, from now on.</summary>
    public void TrySetEditorMode()
    {
        editorMode = true;
        if (!description.useSingleSpriteInEditor)
            return;

        tilePatternCollection.SetFakeSprite(description.singleSprite, description.singleSpriteSelector);
        Tilemap.TileScale = SingleSpriteScale;
        RegisterNeedRebuildAll();
    }

    TileLayer CreateTilemap(Board board, string name)
    {
        var tilemap = new SceneObject(name, board.Transform).Add<TileLayer>();
        tilemap.CellSize = TileSize;
        tilemap.TileScale = TileSize;
        tilemap.Material = description.material;
        tilemap.SortingLayerName = description.sortingLayerName;
        tilemap.SortingOrder = description.sortingOrder;
        tilemap.Resize(Scale * board.Width + 2 * BorderOffset, Scale * board.Height + 2 * BorderOffset);

        var corner = new Vector2(tilemap.Columns, tilemap.Rows) * (-TileSize / 2f);
        tilemap.Transform.LocalPosition = new Vector3(corner, Settings.Match3.BoardSpawnerMaskZOffset - 1);
        return tilemap;
    }
}
