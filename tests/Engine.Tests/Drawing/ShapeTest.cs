/*
 * Checks the triangles built for sprites, images, clip rectangles and tile layers by their bounds,
 * area and texture coordinates. The trimmed sprite tests that a packed picture fills the same
 * place as the whole one would. DrawnBounds and DrawnArea fill the list anew, and the assertions
 * on list.Vertices after them rely on that filling.
 */
using System.Numerics;
using Engine.Drawing;
using Engine.Formats;

namespace Engine.Tests.Drawing;

public class ShapeTest : DrawingTest
{
    /// <summary>A picture of 100 x 80 sprite pixels, packed at double density without its empty rim of 10 at the left and 20 above.</summary>
    static readonly Sprite trimmed = new(new Texture(1000, 1000, null!) { Density = 2 }, new SpriteRecord
    {
        x = 100,
        y = 200,
        width = 180,
        height = 120,
        fullWidth = 100,
        fullHeight = 80,
        left = 10,
        top = 20,
        pivotX = 0,
        pivotY = 0,
        border = [20, 20, 20, 20],
    });

    [Fact]
    public void NeitherSharpnessNorATrimmedRimIsSeen()
    {
        var sprite = AddSprite("sprite");
        sprite.Sprite = trimmed;
        sprite.DrawMode = DrawMode.Simple;

        // At double density the packed 180 x 120 pixels cover 90 x 60. With 10 missing at the left
        // and 20 above, they reach from 10 to 100 and from 0 to 60.
        Assert.Equal(new Rect(new Vector2(10, 0), new Vector2(100, 60)), DrawnBounds());
        // Texture y runs downwards, so the lower left corner has (200 + 120) / 1000 = 0.32 and the
        // upper right one 200 / 1000 = 0.2.
        Assert.Equal(new Vector2(0.1f, 0.32f), list.Vertices[0].texel);
        Assert.Equal(new Vector2(0.28f, 0.2f), list.Vertices[2].texel);
        // An empty size falls back to that of the whole picture, rim included.
        sprite.Size = default;
        Assert.Equal(new Vector2(100, 80), sprite.Size);

        // Flipping mirrors at the pivot, which is the left edge here, so the picture moves to the
        // other side.
        sprite.IsFlippedX = true;
        Assert.Equal(new Rect(new Vector2(-100, 0), new Vector2(-10, 60)), DrawnBounds());
    }

    [Fact]
    public void ASlicedSpriteKeepsItsBorder()
    {
        var sprite = AddSprite("sprite");
        sprite.Sprite = trimmed;
        sprite.Size = new Vector2(300, 200);

        Assert.Equal(new Rect(new Vector2(10, 0), new Vector2(300, 180)), DrawnBounds());
        // The border of 20 counts from the edge of the whole picture, so the rim of 10 leaves 10
        // to 20 of the left column. The right column keeps its full 20.
        float[] columns = [10, 20, 280, 300];
        Assert.Equal(columns, list.Vertices.Select(vertex => vertex.position.X).Distinct().Order());

        // Two borders of 20 do not fit into a width of 20, so they shrink to half, and the empty
        // rim with them from 10 to 5.
        sprite.Size = new Vector2(20, 200);
        Assert.Equal(new Rect(new Vector2(5, 0), new Vector2(20, 180)), DrawnBounds());
    }

    [Fact]
    public void TilesEndWhereTheSizeEnds()
    {
        var sprite = AddSprite("bar");
        sprite.Sprite = new Sprite(new Texture(new Picture(40, 40))) { Pivot = Vector2.Zero };
        sprite.DrawMode = DrawMode.Tiled;
        sprite.Size = new Vector2(100, 40);

        Assert.Equal(4000, DrawnArea(), 0.01f);
        // 100 / 40 makes two and a half tiles: three quads of four corners, the last cut in the
        // middle of its texture at 0.5.
        Assert.Equal(12, list.Vertices.Count);
        Assert.Equal(0.5f, list.Vertices.Max(vertex => vertex.position.X == 100 ? vertex.texel.X : 0));
    }

    [Fact]
    public void AFilledImageShowsItsShare()
    {
        var image = AddImage(AddCanvas("canvas", camera), "disc");
        image.DrawMode = DrawMode.Filled;
        foreach (var direction in Enum.GetValues<FillDirection>())
            foreach (var amount in new[] { 0, 0.2f, 0.5f, 0.85f, 1 })
            {
                image.FillDirection = direction;
                image.FillAmount = amount;
                // The straight directions, which come before Clockwise, must cover exactly their
                // share of 10000. A turning hand sweeps a square unevenly, so its area is exact
                // for 0, 0.5 and 1 and only roughly bounded for 0.2 and 0.85.
                Assert.True(DrawnArea() is var area && amount is 0 or 0.5f or 1 || direction < FillDirection.Clockwise
                    ? MathF.Abs(area - amount * 10000) < 1 : area is > 1000 and < 9000, $"{direction} {amount}: {area}");
            }

        image.FillDirection = FillDirection.Clockwise;
        image.FillAmount = 0.25f;
        // The hand starts at the top, so a quarter clockwise fills the upper right, and
        // counter-clockwise the upper left.
        Assert.Equal(new Rect(Vector2.Zero, new Vector2(50)), DrawnBounds());
        image.FillDirection = FillDirection.CounterClockwise;
        Assert.Equal(new Rect(new Vector2(-50, 0), new Vector2(0, 50)), DrawnBounds());

        // The share is that of the picture, not of the room around it.
        image.RectTransform.Size = new Vector2(400, 100);
        image.Sprite = new Sprite(atlas);
        image.KeepsAspect = true;
        image.FillDirection = FillDirection.Right;
        image.FillAmount = 0.25f;
        // Keeping its shape, the square picture takes only -50 to 50 of the 400 wide room. A
        // quarter of it from the left ends at -25.
        Assert.Equal(new Rect(new Vector2(-50), new Vector2(-25, 50)), DrawnBounds());
    }

    /// <summary>
    /// The piece spans -50 to 50 and the clip area starts at x = -10, which leaves 60 x 100 inside
    /// and 40 x 100 outside. The piece hangs below the gate, so turning the gate turns both and the
    /// areas stay the same.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 60 * 100)]
    [InlineData(true, 0, 40 * 100)]
    [InlineData(false, 45, 6000)]
    [InlineData(true, 45, 4000)]
    public void AClipRectangleCutsOffOrHides(bool hidesInside, float angle, float area)
    {
        var gate = new SceneObject("gate").Transform;
        var sprite = AddSprite("piece");
        sprite.Transform.SetParent(gate);
        var clip = gate.Owner.Add<ClipRectangle>();
        clip.area = Rect.FromSize(-10, -500, 1000, 1000);
        clip.hidesInside = hidesInside;
        gate.LocalAngle = angle;

        Assert.Equal(area, DrawnArea(), 0.1f);
        // The point at x = 20 lies inside the area, so it is clipped just when the inside is
        // hidden.
        Assert.Equal(hidesInside, sprite.IsClippedAt(gate.TransformPoint(new Vector3(20, 0, 0))));

        gate.LocalPosition = new Vector3(3000, 0, 0);
        Assert.Equal(area, DrawnArea(), 0.5f);
        // Now the piece is wholly outside the area: shown in full or not at all. Once it leaves
        // the gate, the clip no longer concerns it.
        sprite.Transform.LocalPosition = new Vector3(-500, 0, 0);
        Assert.Equal(hidesInside ? 10000 : 0, DrawnArea(), 0.5f);
        sprite.Transform.SetParent(null);
        Assert.Equal(10000, DrawnArea(), 0.5f);
    }

    [Fact]
    public void TileLayersShowATileAsItWasSet()
    {
        var layer = new SceneObject("layer").Add<TileLayer>();
        layer.Resize(4, 3);
        layer.TileScale = 64;
        // 256 pixels at 256 per unit make one unit, scaled to 64. The tile in column 2, row 1
        // therefore starts at (128, 64).
        var tile = new Tile { Sprite = new Sprite(atlas) { PixelsPerUnit = 256 } };
        layer.SetTile(2, 1, tile);
        // Places outside the 4 x 3 grid are ignored when set and read as null.
        layer.SetTile(4, 0, tile);
        layer.SetTile(0, -1, tile);

        Assert.Equal(new Rect(new Vector2(128, 64), new Vector2(192, 128)), DrawnBounds());
        Assert.Equal(4, list.Vertices.Count);
        Assert.Null(layer.GetTile(4, 0));
        layer.SetTile(2, 1, null);
        Assert.Equal(0, DrawnArea());
    }

    sealed class Tile : ITile
    {
        public Sprite? Sprite { get; set; }
        public Color Color => Color.White;
    }
}
