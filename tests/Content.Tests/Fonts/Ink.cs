using Engine.Text;

namespace Content.Tests.Fonts;

/// <summary>The pixels that a letter covers when its distance field is drawn enlarged.</summary>
sealed class Ink
{
    readonly int speck;
    readonly int width;
    readonly int height;
    readonly int left;
    readonly int top;
    readonly bool[] pixels;

    internal Ink(GlyphField field, int zoom)
    {
        speck = zoom * zoom;

        // The last row and column have no neighbour to blend with, and are blank.
        width = (field.Width - 1) * zoom;
        height = (field.Height - 1) * zoom;
        left = (int)field.Left * zoom;
        top = (int)field.Top * zoom;
        pixels = [.. Enumerable.Range(0, width * height).Select(i => Blend(field, (float)(i % width) / zoom, (float)(i / width) / zoom) >= 128)];
    }

    /// <summary>
    /// Counts the connected areas of ink, or of blank paper: the letter's surroundings and its holes. What is smaller than a pixel of the
    /// field doesn't count.
    /// </summary>
    internal int CountParts(bool isInk)
    {
        var count = 0;
        var seen = new bool[pixels.Length];
        var open = new Stack<int>();
        for (var start = 0; start < pixels.Length; start++)
        {
            if (!Visit(start))
                continue;

            var size = 0;
            for (; open.TryPop(out var pixel); size++)
            {
                if (pixel % width > 0)
                    Visit(pixel - 1);
                if (pixel % width < width - 1)
                    Visit(pixel + 1);
                Visit(pixel - width);
                Visit(pixel + width);
            }
            count += size > speck ? 1 : 0;
        }
        return count;

        bool Visit(int pixel)
        {
            if (pixel < 0 || pixel >= pixels.Length || seen[pixel] || pixels[pixel] != isInk)
                return false;

            open.Push(pixel);
            return seen[pixel] = true;
        }
    }

    /// <summary>Whether all ink lies on the other letter's, or at most so many pixels beside it.</summary>
    internal bool IsWithin(int distance, Ink other)
    {
        for (var i = 0; i < pixels.Length; i++)
            if (pixels[i] && !other.IsNear(left + i % width, top - i / width, distance))
                return false;
        return true;
    }

    bool IsNear(int x, int y, int distance)
    {
        if (this[x, y])
            return true;

        for (var down = -distance; down <= distance; down++)
            for (var right = -distance; right <= distance; right++)
                if (down * down + right * right <= distance * distance && this[x + right, y + down])
                    return true;
        return false;
    }

    /// <summary>By the distance from the pen, y up.</summary>
    bool this[int x, int y] => x >= left && x < left + width && y <= top && y > top - height && pixels[(top - y) * width + x - left];

    static float Blend(GlyphField field, float x, float y)
    {
        var corner = (int)y * field.Width + (int)x;
        var above = float.Lerp(field.Distances[corner], field.Distances[corner + 1], x % 1);
        var below = float.Lerp(field.Distances[corner + field.Width], field.Distances[corner + field.Width + 1], x % 1);
        return float.Lerp(above, below, y % 1);
    }
}
