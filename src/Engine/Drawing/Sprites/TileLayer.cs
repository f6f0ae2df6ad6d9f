using System.Numerics;

namespace Engine.Drawing;

/// <summary>A tile map: a grid of square cells with a sprite centred in each. Its origin is the first cell's lower left corner.</summary>
public sealed class TileLayer : Renderer
{
    ITile?[,] tiles = new ITile?[0, 0];

    [Stored] float cellSize = 64;
    [Stored] float tileScale = 1;

    /// <summary>Width and height of a cell in units.</summary>
    public float CellSize
    {
        get => cellSize;
        set => Reshape(ref cellSize, value);
    }

    /// <summary>Scales the sprites. At the cell size, a one-unit sprite fills its cell.</summary>
    public float TileScale
    {
        get => tileScale;
        set => Reshape(ref tileScale, value);
    }

    public int Columns => tiles.GetLength(0);

    public int Rows => tiles.GetLength(1);

    /// <summary>Clears and resizes the layer.</summary>
    public void Resize(int columns, int rows)
    {
        tiles = new ITile?[columns, rows];
        Rebuild();
    }

    /// <summary>The tile of a cell, counted from the lower left; null beyond the edges.</summary>
    public ITile? GetTile(int x, int y) => Has(x, y) ? tiles[x, y] : null;

    /// <summary>Sets or clears a cell; one beyond the edges is ignored.</summary>
    public void SetTile(int x, int y, ITile? tile)
    {
        if (!Has(x, y))
            return;

        tiles[x, y] = tile;
        Rebuild();
    }

    protected override void Build(Mesh mesh)
    {
        for (var y = 0; y < Rows; y++)
            for (var x = 0; x < Columns; x++)
                if (tiles[x, y] is { Sprite: { } sprite } tile)
                    Add(mesh, sprite, tile.Color, new Vector2(x + 0.5f, y + 0.5f) * cellSize);
    }

    void Add(Mesh mesh, Sprite sprite, Color color, Vector2 center)
    {
        var first = mesh.VertexCount;
        SpriteShape.Add(mesh, sprite, Rect.Around(center, sprite.Size / sprite.PixelsPerUnit * tileScale), DrawMode.Simple);
        foreach (ref var vertex in mesh.Vertices[first..])
            vertex.color = color;
    }

    bool Has(int x, int y) => (uint)x < (uint)Columns && (uint)y < (uint)Rows;
}
