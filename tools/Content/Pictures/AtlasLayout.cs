using SkiaSharp;

namespace Content.Pictures;

/// <summary>
/// Finds room for rectangles in as few and as small textures as it can. Everything lies on a grid of <see cref="Grid"/> texels,
/// so that half and quarter size copies of the texture still keep the pictures apart.
/// </summary>
static class AtlasLayout
{
    public const int Grid = 4;

    /// <summary>What every graphics card takes.</summary>
    public const int LargestTexture = 4096;

    /// <summary>With its mip levels such a texture takes 32 MB, which is what the game keeps free for decoding one.</summary>
    const int MostTexels = 2048 * 3072;

    const int WidthStep = 32;

    /// <summary>One texture with the places of the rectangles in it, by their number.</summary>
    public sealed record Page(int Width, int Height, Dictionary<int, SKPointI> Places);

    public static List<Page> Arrange(IReadOnlyList<SKSizeI> sizes)
    {
        var pages = new List<Page>();
        var waiting = Enumerable.Range(0, sizes.Count).OrderByDescending(i => sizes[i].Height).ThenByDescending(i => sizes[i].Width).ToList();
        while (waiting.Count > 0)
        {
            var fillings = Enumerable.Range(1, LargestTexture / WidthStep)
                .Select(steps => Fill(steps * WidthStep, waiting, sizes)).Where(page => page.Places.Count > 0).ToList();
            var fullest = fillings.Max(page => page.Places.Count);
            var best = fillings.Where(page => page.Places.Count == fullest).MinBy(page => page.Width * page.Height)!;
            pages.Add(best);
            waiting.RemoveAll(best.Places.ContainsKey);
        }
        return pages;
    }

    /// <summary>Puts each rectangle where its upper edge comes to lie highest, on the skyline of those before it.</summary>
    static Page Fill(int width, List<int> rectangles, IReadOnlyList<SKSizeI> sizes)
    {
        var skyline = new int[width / Grid];
        var places = new Dictionary<int, SKPointI>();
        var mostHeight = Math.Min(LargestTexture, MostTexels / width);
        foreach (var rectangle in rectangles)
        {
            var columns = Steps(sizes[rectangle].Width);
            var rows = Steps(sizes[rectangle].Height);
            if (LowestGap(skyline, columns) is not var (column, row) || (row + rows) * Grid > mostHeight)
                continue;

            places[rectangle] = new SKPointI(column * Grid, row * Grid);
            skyline.AsSpan(column, columns).Fill(row + rows);
        }
        return new Page(width, skyline.Max() * Grid, places);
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
