using Content.Building;
using Content.Pictures;

namespace Content.Tests.Pictures;

/// <summary>
/// A board is laid from quarter tiles by the cells around the corner that a quarter touches, so tiles meet that are no neighbours in the drawing.
/// This lays every quarter beside every such stranger, and looks for a step between them.
/// </summary>
public class TileSheetTest
{
    const int Texels = 128;
    const int None = -100;

    /// <summary>How far two texels side by side may differ, in steps of 255: more than a soft shadow does, less than an eye sees.</summary>
    const int Tolerance = 12;

    /// <summary>
    /// A quarter of a cell by its side, and whether the cell itself, those across its two edges and the one across the corner
    /// are there.
    /// </summary>
    readonly record struct Quarter(bool IsRight, bool IsUpper, bool Cell, bool Aside, bool Above, bool Across);

    public static IEnumerable<TheoryDataRow<string>> Sheets =>
        from file in Repository.Sources.Files("art", "*.json")
        where Path.GetFileName(file) is not ("folder.json" or "skeleton.json") && new JsonSource<PictureSettings>(file).Value.sheet == true
        select new TheoryDataRow<string>(Repository.Sources.ResourcePath("", file));

    [Theory]
    [MemberData(nameof(Sheets))]
    public void AnyTwoTilesThatCanMeetJoin(string sheet)
    {
        var drawing = new SvgSource(Repository.Sources.PathOf(sheet + ".svg"));
        var tiles = TileSheet.Cut(drawing.Render(TileSheet.Tiles * Texels / drawing.Width), sheet, 1).Select(tile => tile.Pixels).ToList();
        var byQuarter = Enumerable.Range(0, tiles.Count).ToLookup(QuarterOf);

        var steps =
            from meeting in Meetings()
            let isBeside = meeting.First.IsUpper == meeting.Second.IsUpper
            from one in Choices(meeting.First)
            from other in Choices(meeting.Second)
            where other - one != (isBeside ? 1 : TileSheet.Tiles)
            let step = Math.Min(Step(Tile(one), Tile(other), isBeside), StrayFromDrawing(one, other, isBeside))
            where step > Tolerance
            select $"{meeting.First} and {meeting.Second} show a step of {step}";

        Assert.True(!steps.Any(), string.Join('\n', steps.Distinct()));

        Pixels Tile(int number) => number == None ? new Pixels(Texels, Texels) : tiles[number];

        // A blade or an outline may lie on a seam. The tiles then join if one has the very edge of the other's neighbour in the drawing.
        int StrayFromDrawing(int one, int other, bool isBeside)
        {
            var stride = isBeside ? 1 : TileSheet.Tiles;
            return Math.Min(Stray(other, one + stride, edge: 0), Stray(one, other - stride, edge: Texels - 1));

            int Stray(int stranger, int drawn, int edge) =>
                drawn < 0 || drawn >= tiles.Count ? int.MaxValue : EdgeDifference(Tile(stranger), tiles[drawn], edge, isBeside);
        }

        IEnumerable<int> Choices(Quarter quarter)
        {
            if (quarter is { Cell: false, Aside: false, Above: false, Across: false })
                return [None];

            // Cells that touch at a corner only are bridged: there the ground goes on, and the gaps beside it are rounded off.
            var bridged = quarter.Cell ? quarter with { Aside = true, Above = true, Across = false } : quarter with { Across = true };
            var same = byQuarter[quarter];
            return quarter is { Cell: true, Across: true } ? same.Concat(byQuarter[bridged]) : same.Any() ? same : byQuarter[bridged];
        }
    }

    /// <summary>What a tile of the sheet shows: a ring of 3 x 3 cells with an empty one in the middle.</summary>
    static Quarter QuarterOf(int number)
    {
        var (x, y) = (number % TileSheet.Tiles, TileSheet.Tiles - 1 - number / TileSheet.Tiles);
        var (cellX, cellY) = ((x + 1) / 2, (y + 1) / 2);
        var (isRight, isUpper) = (x % 2 == 0, y % 2 == 0);
        var (asideX, aboveY) = (cellX + (isRight ? 1 : -1), cellY + (isUpper ? 1 : -1));
        return new Quarter(isRight, isUpper, IsThere(cellX, cellY), IsThere(asideX, cellY), IsThere(cellX, aboveY), IsThere(asideX, aboveY));

        static bool IsThere(int x, int y) => x is >= 1 and <= 3 && y is >= 1 and <= 3 && (x, y) != (2, 2);
    }

    /// <summary>All pairs of a left and a right quarter, or of an upper and a lower one, that some board lays side by side.</summary>
    static IEnumerable<(Quarter First, Quarter Second)> Meetings()
    {
        bool[] both = [false, true];
        foreach (var bits in Enumerable.Range(0, 64))
        {
            bool Bit(int i) => (bits >> i & 1) != 0;
            foreach (var side in both)
            {
                // Two halves of one cell share it and the cell beyond their common edge; the corners on either side are free.
                yield return (new(false, side, Bit(0), Bit(1), Bit(2), Bit(3)), new(true, side, Bit(0), Bit(4), Bit(2), Bit(5)));
                yield return (new(side, true, Bit(0), Bit(1), Bit(2), Bit(3)), new(side, false, Bit(0), Bit(1), Bit(4), Bit(5)));
                // Quarters of two cells that meet at an edge touch the same corner.
                yield return (new(true, side, Bit(0), Bit(1), Bit(2), Bit(3)), new(false, side, Bit(1), Bit(0), Bit(3), Bit(2)));
                yield return (new(side, false, Bit(0), Bit(1), Bit(2), Bit(3)), new(side, true, Bit(2), Bit(3), Bit(0), Bit(1)));
            }
        }
    }

    /// <summary>The largest difference along the edge at which two tiles meet.</summary>
    static int Step(Pixels one, Pixels other, bool isBeside) =>
        Enumerable.Range(0, Texels).Max(i => isBeside ? Difference(one[Texels - 1, i], other[0, i]) : Difference(one[i, Texels - 1], other[i, 0]));

    /// <summary>The largest difference between the same column, or the same row, of two tiles.</summary>
    static int EdgeDifference(Pixels one, Pixels other, int line, bool isColumn) =>
        Enumerable.Range(0, Texels).Max(i => isColumn ? Difference(one[line, i], other[line, i]) : Difference(one[i, line], other[i, line]));

    /// <summary>Colours count as far as they cover the ground.</summary>
    static int Difference(uint one, uint other)
    {
        var (alpha, otherAlpha) = ((int)(one >> 24), (int)(other >> 24));
        var colours = Enumerable.Range(0, 3).Max(channel => Math.Abs(Part(one, channel) * alpha - Part(other, channel) * otherAlpha) / 255);
        return Math.Max(colours, Math.Abs(alpha - otherAlpha));

        static int Part(uint texel, int channel) => (int)(texel >> 8 * channel & 0xff);
    }
}
