using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Match3;

namespace Desktop.Gallery;

/// <summary>The board's tile map, with cells added and removed at random to show how the border follows.</summary>
sealed class TilesScene : Component
{
    /// <summary>Seconds from one change to the next.</summary>
    const float Interval = 0.4f;

    static readonly string[] start = ["*******", "***.***", "*******", "*.***.*", "*******", "..***..", "*******", "*******"];
    static readonly Vector2Int size = new(start[0].Length, start.Length);

    readonly System.Random random = new(5);
    readonly HashSet<Vector2Int> cells = [.. Coordinates(margin: 0).Where(position => start[size.y - 1 - position.y][position.x] == '*')];
    readonly TilePatternCollection rules = new(useDiagonalBridge: true);
    Sprites8x8 sheet = null!;
    TileLayer surface = null!;
    float time;

    [GallerySubject("Tiles", "Board/cellLight")]
    internal static void Build()
    {
        GalleryKit.AddCamera();
        new SceneObject("Tiles").Add<TilesScene>();
    }

    protected override void OnCreated()
    {
        sheet = SpriteMap8x8Generator.GetMap(TilemapDescription.Board.sprites, hasOuter: true, hasInner: true, hasCorners: true);
        surface = Owner.AddChild("Surface").Add<TileLayer>();
        surface.TileScale = TilemapUnit.TileSize;
        Lay();
    }

    protected override void OnFrame(float deltaTime)
    {
        time += deltaTime;
        if (time < Interval)
            return;

        time -= Interval;
        var cell = new Vector2Int(random.Next(size.x), random.Next(size.y));
        if (!cells.Remove(cell))
            cells.Add(cell);
        Lay();
    }

    static IEnumerable<Vector2Int> Coordinates(int margin) =>
        from y in Enumerable.Range(-margin, size.y + 2 * margin)
        from x in Enumerable.Range(-margin, size.x + 2 * margin)
        select new Vector2Int(x, y);

    void Lay()
    {
        const int Margins = 2 * TilemapUnit.BorderOffset;
        surface.Resize(TilemapUnit.Scale * size.x + Margins, TilemapUnit.Scale * size.y + Margins);
        surface.Transform.LocalPosition = new Vector3(surface.Columns, surface.Rows, 0) * (-TilemapUnit.TileSize / 2f);
        foreach (var cell in Coordinates(margin: 1))
            foreach (var quarter in Enum.GetValues<TileNeighbors.Position>())
            {
                var neighbors = TileNeighbors.Of(cell, quarter, cells.Contains);
                var (x, y) = neighbors.ComputeTilemapIndex(cell);
                surface.SetTile(x, y, new TilemapItem { Sprite = rules.GetTileSprite(neighbors, sheet), Color = Color.White });
            }
    }
}
