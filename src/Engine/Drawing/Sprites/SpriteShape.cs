using System.Numerics;

namespace Engine.Drawing;

/// <summary>Builds the rectangles that a sprite is shown with.</summary>
static class SpriteShape
{
    internal static void Add(Mesh mesh, Sprite sprite, Rect place, DrawMode mode)
    {
        mesh.Use(sprite.Texture);
        if (mode == DrawMode.Sliced && sprite.Border != default)
            AddSliced(mesh, sprite, place);
        else if (mode == DrawMode.Tiled)
            AddTiled(mesh, sprite, place);
        else
            AddWhole(mesh, sprite, place);
    }

    static void AddWhole(Mesh mesh, Sprite sprite, Rect place)
    {
        var whole = WholeOf(sprite);
        var stretch = place.Size / sprite.Size;
        AddPart(mesh, sprite, whole, new Rect(place.Min + whole.Min * stretch, place.Min + whole.Max * stretch));
    }

    /// <summary>The picture, with the texel around it on which its edges may fade out.</summary>
    static Rect WholeOf(Sprite sprite) => new(Vector2.Min(Vector2.Zero, sprite.Drawn.Min), Vector2.Max(sprite.Size, sprite.Drawn.Max));

    static void AddSliced(Mesh mesh, Sprite sprite, Rect place)
    {
        var border = sprite.Border;
        var whole = WholeOf(sprite);
        Span<float> x = [whole.Min.X, border.Left, sprite.Size.X - border.Right, whole.Max.X];
        Span<float> y = [whole.Min.Y, border.Bottom, sprite.Size.Y - border.Top, whole.Max.Y];
        Span<float> toX = stackalloc float[4];
        Span<float> toY = stackalloc float[4];
        Spread(toX, x, sprite.Size.X, place.Min.X, place.Max.X, sprite.PixelsPerUnit);
        Spread(toY, y, sprite.Size.Y, place.Min.Y, place.Max.Y, sprite.PixelsPerUnit);

        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                AddPart(mesh, sprite,
                    new Rect(new Vector2(x[column], y[row]), new Vector2(x[column + 1], y[row + 1])),
                    new Rect(new Vector2(toX[column], toY[row]), new Vector2(toX[column + 1], toY[row + 1])));
    }

    /// <summary>Where the border's lines fall. A place too small for both sides shrinks them alike.</summary>
    static void Spread(Span<float> lines, ReadOnlySpan<float> drawn, float length, float from, float to, float scale)
    {
        var before = drawn[1] / scale;
        var after = (length - drawn[2]) / scale;
        var shrink = MathF.Min(1, (to - from) / MathF.Max(before + after, 1e-6f));
        lines[0] = from + drawn[0] / scale;
        lines[1] = from + before * shrink;
        lines[2] = to - after * shrink;
        lines[3] = to + (drawn[3] - length) / scale;
    }

    static void AddTiled(Mesh mesh, Sprite sprite, Rect place)
    {
        var tile = sprite.Size / sprite.PixelsPerUnit;
        if (tile.X <= 0 || tile.Y <= 0)
            return;

        for (var y = place.Min.Y; y < place.Max.Y; y += tile.Y)
            for (var x = place.Min.X; x < place.Max.X; x += tile.X)
            {
                var size = Vector2.Min(tile, place.Max - new Vector2(x, y));
                AddPart(mesh, sprite, new Rect(Vector2.Zero, size * sprite.PixelsPerUnit), Rect.FromSize(x, y, size.X, size.Y));
            }
    }

    /// <summary>Shows a part of the picture, in sprite pixels from its lower left, stretched over a place.</summary>
    static void AddPart(Mesh mesh, Sprite sprite, Rect part, Rect place)
    {
        var shown = part.Intersect(sprite.Drawn);
        if (shown.IsEmpty || place.IsEmpty)
            return;

        var stretch = place.Size / part.Size;
        var to = new Rect(place.Min + (shown.Min - part.Min) * stretch, place.Max - (part.Max - shown.Max) * stretch);

        var texels = sprite.Texels;
        var scale = texels.Size / sprite.Drawn.Size;
        var from = (shown.Min - sprite.Drawn.Min) * scale;
        var end = (sprite.Drawn.Max - shown.Max) * scale;
        mesh.AddQuad(to, new Rect(texels.Min + new Vector2(from.X, end.Y), texels.Max - new Vector2(end.X, from.Y)), Color.White);
    }
}
