/*
 * Turns a sprite and a target area into textured quads that are added to a mesh. The entry method
 * names the texture and picks a mode; each mode pairs parts of the sprite, in sprite pixels, with
 * areas in units. They all end in AddPart, which trims each pair to the drawn pixels and finds its
 * texels. Nothing is kept between calls.
 */
using System.Numerics;

namespace Engine.Drawing;

/// <summary>Builds the quads of a sprite for each draw mode.</summary>
static class SpriteShape
{
    internal static void Add(Mesh mesh, Sprite sprite, Rect area, DrawMode mode)
    {
        mesh.Use(sprite.Texture);
        // A sliced sprite without borders has nothing to keep unstretched, so it is drawn whole.
        if (mode == DrawMode.Sliced && sprite.Border != default)
            AddSliced(mesh, sprite, area);
        else if (mode == DrawMode.Tiled)
            AddTiled(mesh, sprite, area);
        else
            AddWhole(mesh, sprite, area);
    }

    static void AddWhole(Mesh mesh, Sprite sprite, Rect area)
    {
        var whole = WholeOf(sprite);
        // The area stands for the sprite's size, not its bounds, so the extra texel lands outside:
        // with 10 pixels over 20 units, bounds of -1 to 11 reach from -2 to 22.
        var stretch = area.Size / sprite.Size;
        AddPart(mesh, sprite, whole, new Rect(area.Min + whole.Min * stretch, area.Min + whole.Max * stretch));
    }

    /// <summary>The sprite's bounds, including the extra texel for its anti-aliased edges.</summary>
    static Rect WholeOf(Sprite sprite) => new(Vector2.Min(Vector2.Zero, sprite.Drawn.Min), Vector2.Max(sprite.Size, sprite.Drawn.Max));

    static void AddSliced(Mesh mesh, Sprite sprite, Rect area)
    {
        var border = sprite.Border;
        var whole = WholeOf(sprite);
        Span<float> x = [whole.Min.X, border.Left, sprite.Size.X - border.Right, whole.Max.X];
        Span<float> y = [whole.Min.Y, border.Bottom, sprite.Size.Y - border.Top, whole.Max.Y];
        Span<float> toX = stackalloc float[4];
        Span<float> toY = stackalloc float[4];
        ComputeSliceLines(toX, x, sprite.Size.X, area.Min.X, area.Max.X, sprite.PixelsPerUnit);
        ComputeSliceLines(toY, y, sprite.Size.Y, area.Min.Y, area.Max.Y, sprite.PixelsPerUnit);

        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                AddPart(mesh, sprite,
                    new Rect(new Vector2(x[column], y[row]), new Vector2(x[column + 1], y[row + 1])),
                    new Rect(new Vector2(toX[column], toY[row]), new Vector2(toX[column + 1], toY[row + 1])));
    }

    /// <summary>Computes the slice lines along one axis. If both borders don't fit, they shrink in proportion.</summary>
    static void ComputeSliceLines(Span<float> lines, ReadOnlySpan<float> drawn, float length, float from, float to, float scale)
    {
        var before = drawn[1] / scale;
        var after = (length - drawn[2]) / scale;
        // Borders of 1 and 3 units in an area of 2 shrink by 0.5 to 0.5 and 1.5, and leave no
        // middle. The lower limit avoids dividing by zero when the axis has no borders.
        var shrink = MathF.Min(1, (to - from) / MathF.Max(before + after, 1e-6f));
        lines[0] = from + drawn[0] / scale;
        lines[1] = from + before * shrink;
        lines[2] = to - after * shrink;
        lines[3] = to + (drawn[3] - length) / scale;
    }

    static void AddTiled(Mesh mesh, Sprite sprite, Rect area)
    {
        var tile = sprite.Size / sprite.PixelsPerUnit;
        // A step of zero would never reach the end of the loops below.
        if (tile.X <= 0 || tile.Y <= 0)
            return;

        for (var y = area.Min.Y; y < area.Max.Y; y += tile.Y)
            for (var x = area.Min.X; x < area.Max.X; x += tile.X)
            {
                // The last tile is cropped, not squeezed: tiles of 2 units over 5 end with one
                // that shows its first half.
                var size = Vector2.Min(tile, area.Max - new Vector2(x, y));
                AddPart(mesh, sprite, new Rect(Vector2.Zero, size * sprite.PixelsPerUnit), Rect.FromSize(x, y, size.X, size.Y));
            }
    }

    /// <summary>Adds a quad that stretches a part of the sprite, in sprite pixels from its lower left, over an area.</summary>
    static void AddPart(Mesh mesh, Sprite sprite, Rect part, Rect area)
    {
        var shown = part.Intersect(sprite.Drawn);
        if (shown.IsEmpty || area.IsEmpty)
            return;

        var stretch = area.Size / part.Size;
        // What was trimmed off the part comes off the area in proportion, so the rest stays in
        // place.
        var to = new Rect(area.Min + (shown.Min - part.Min) * stretch, area.Max - (part.Max - shown.Max) * stretch);

        var texels = sprite.Texels;
        var scale = texels.Size / sprite.Drawn.Size;
        var from = (shown.Min - sprite.Drawn.Min) * scale;
        var end = (sprite.Drawn.Max - shown.Max) * scale;
        // Sprite pixels count upwards but texel rows downwards, so the distance from the top moves
        // the minimum and that from the bottom the maximum.
        mesh.AddQuad(to, new Rect(texels.Min + new Vector2(from.X, end.Y), texels.Max - new Vector2(end.X, from.Y)), Color.White);
    }
}
