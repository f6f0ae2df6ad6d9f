/*
 * Turns visual settings into scene objects under a new child of the given parent. The type of the
 * look selects one of three ways: a tile layer, a skeleton, or a stack of sprites, which also
 * serves when the data for the other two is absent. Health picks the variant in each case.
 */
using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Modules.Match3;

namespace Desktop.Gallery;

/// <summary>Draws the look of a board kind without a board: its sprites, its idling skeleton, or one cell of its surface.</summary>
static class LookSample
{
    internal static SceneObject AddTo(SceneObject parent, VisualSettings look, ObjectColor color, int health)
    {
        var sample = parent.AddChild("Sample");
        // Health above 1 asks for the thick surface; a description without one falls back to
        // itself.
        if (look is { Type: VisualType.Tile, TilemapDescription: { } surface })
            AddSurface(sample, health > 1 ? surface.thickSurface ?? surface : surface);
        else if (look.Type == VisualType.Animation && look.GetSkeletonData(health) is { } skeleton)
            AddSkeleton(sample, skeleton, color, look.GetAnimations(health)?.GetValueOrDefault(AnimationType.Idle));
        else
            AddSprites(sample, look.GetShadowSprite(color, health), look.GetBackSprite(color, health), look.GetSprite(color, health));
        return sample;
    }

    static void AddSprites(SceneObject sample, params Sprite?[] backToFront)
    {
        // The position in the argument list becomes the sorting order, so shadow, back and front
        // get 0, 1 and 2. A null picture still takes its place in the count.
        foreach (var (order, picture) in backToFront.Index())
        {
            var sprite = sample.AddChild("Sprite").Add<SpriteRenderer>();
            sprite.Sprite = picture;
            sprite.SortingLayerName = SortingLayerNames.Objects;
            sprite.SortingOrder = order;
        }
    }

    internal static void AddSkeleton(SceneObject sample, SkeletonData data, ObjectColor color, string? idle)
    {
        var figure = sample.Add<SkeletonAnimator>();
        figure.Data = data;
        figure.Get<SkeletonRenderer>().SortingLayerName = SortingLayerNames.Objects;
        // A color without a skin of its own leaves the skeleton's skin as it is.
        if (data.FindSkin(ColorModule.GetColorString(color)) is { } skin)
            figure.Skeleton.SetSkin(skin.Name);
        if (idle is not null)
            figure.Tracks.Play(0, idle, loops: true);
    }

    static void AddSurface(SceneObject sample, TilemapDescription description)
    {
        const int Tiles = TilemapUnit.Scale + 2 * TilemapUnit.BorderOffset;
        var sheet = SpriteMap8x8Generator.GetMap(description.sprites, description.hasOuter, description.hasInner, description.hasCorners);
        var rules = new TilePatternCollection(description.useDiagonalBridge);
        var surface = sample.AddChild("Surface").Add<TileLayer>();
        surface.TileScale = TilemapUnit.TileSize;
        surface.SortingLayerName = SortingLayerNames.Objects;
        surface.Resize(Tiles, Tiles);
        // Shifts the layer left and down by half its width and height, which centres it on the
        // sample.
        surface.Transform.LocalPosition = new Vector3(Tiles, Tiles, 0) * (-TilemapUnit.TileSize / 2f);

        // The one filled cell is (0, 0), but its eight neighbours are visited too, since the outer
        // edge of a surface is drawn in the quarters of the empty cells around it.
        var cellAndRing = from x in Enumerable.Range(-1, 3) from y in Enumerable.Range(-1, 3) select new Vector2Int(x, y);
        foreach (var cell in cellAndRing)
            foreach (var quarter in Enum.GetValues<TileNeighbors.Position>())
            {
                var neighbors = TileNeighbors.Of(cell, quarter, static position => position == Vector2Int.Zero);
                var (x, y) = neighbors.ComputeTilemapIndex(cell);
                surface.SetTile(x, y, new TilemapItem { Sprite = rules.GetTileSprite(neighbors, sheet), Color = Color.White });
            }
    }
}
