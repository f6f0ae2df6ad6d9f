using SkiaSharp;

namespace Content.Pictures;

/// <summary>
/// Packs rectangles into as few and as small textures as possible. Positions are multiples of <see cref="Grid"/> texels, so that the
/// first two mip levels still keep the pictures apart.
/// </summary>
static class AtlasLayout
{
    public const int Grid = 4;

    /// <summary>The texture size that every graphics card supports.</summary>
    public const int LargestTexture = 4096;

    /// <summary>With its mip levels such a texture takes 32 MB, which is what the game keeps free for decoding one.</summary>
    const int MaxTexels = 2048 * 3072;

    const int WidthStep = 32;

    /// <summary>One texture, with the position of each rectangle by its index.</summary>
    public sealed record Page(int Width, int Height, Dictionary<int, SKPointI> Positions);

    public static List<Page> Arrange(IReadOnlyList<SKSizeI> sizes)
    {
        var pages = new List<Page>();
        var waiting = Enumerable.Range(0, sizes.Count).OrderByDescending(i => sizes[i].Height).ThenByDescending(i => sizes[i].Width).ToList();
        while (waiting.Count > 0)
        {
            var fillings = Enumerable.Range(1, LargestTexture / WidthStep)
                .Select(steps => Fill(steps * WidthStep, waiting, sizes)).Where(page => page.Positions.Count > 0).ToList();
            var fullest = fillings.Max(page => page.Positions.Count);
            var best = fillings.Where(page => page.Positions.Count == fullest).MinBy(page => page.Width * page.Height)!;
            pages.Add(best);
            waiting.RemoveAll(best.Positions.ContainsKey);
        }
        return pages;
    }

    /// <summary>Skyline packing: puts each rectangle into the lowest gap that fits it.</summary>
    static Page Fill(int width, List<int> rectangles, IReadOnlyList<SKSizeI> sizes)
    {
        var skyline = new int[width / Grid];
        var positions = new Dictionary<int, SKPointI>();
        var maxHeight = Math.Min(LargestTexture, MaxTexels / width);
        foreach (var rectangle in rectangles)
        {
            var columns = Steps(sizes[rectangle].Width);
            var rows = Steps(sizes[rectangle].Height);
            if (LowestGap(skyline, columns) is not var (column, row) || (row + rows) * Grid > maxHeight)
                continue;

            positions[rectangle] = new SKPointI(column * Grid, row * Grid);
            skyline.AsSpan(column, columns).Fill(row + rows);
        }
        return new Page(width, skyline.Max() * Grid, positions);
    }

    static (int Column, int Row)? LowestGap(int[] skyline, int columns)
    {
        (int Column, int Row)? best = null;
        for (var column = 0; column + columns <= skyline.Length; column++)
        {
            // Only a step of the skyline can begin a lower gap than the column before it.
            if (column > 0 && skyline[column] == skyline[column - 1])
                continue;

            var row = skyline[column..(column + columns)].Max();
            if (best is null || row < best.Value.Row)
                best = (column, row);
        }
        return best;
    }

    static int Steps(int length) => (length + Grid - 1) / Grid;
}
