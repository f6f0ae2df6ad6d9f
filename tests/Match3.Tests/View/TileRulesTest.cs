using Engine;

namespace Modules.Match3.Tests;

public sealed class TileRulesTest : ViewTest
{
    /// <summary>Each case names the sheet cells of the middle cell's quarters, clockwise from the lower left; a dash is no sprite.</summary>
    [Theory]
    [InlineData("... .#. ...", false, "11 16 66 61")]
    [InlineData("... ..# ...", false, "- - 06 01")]
    [InlineData("... #.. ...", false, "71 76 - -")]
    [InlineData(".#. ... ...", false, "- 10 60 -")]
    [InlineData("... ... .#.", false, "17 - - 67")]
    [InlineData("#.# ... #.#", false, "77 70 00 07")]
    [InlineData("### ### ###", false, "55 52 22 25")]
    [InlineData("### #.# ###", false, "33 34 44 43")]
    [InlineData("..# .#. #..", false, "11 16 66 61")]
    [InlineData("..# .#. #..", true, "55 16 22 61")]
    [InlineData(".#. #.. ...", false, "71 - 60 -")]
    [InlineData(".#. #.. ...", true, "71 34 60 -")]
    [InlineData("... .#. ##.", true, "53 16 66 63")]
    [InlineData("##. .#. ...", true, "11 52 62 61")]
    public void QuartersTakeTheSheetCellThatHasTheirNeighbours(string rows, bool isBridged, string expected)
    {
        var sheet = SpriteMap8x8Generator.GetMap([.. Enumerable.Range(0, 64).Select(i => Picture($"{i % 8}{7 - i / 8}"))], true, true, true);
        var rules = new TilePatternCollection(isBridged);
        var quarters = Enum.GetValues<TileNeighbors.Position>()
            .Select(quarter => TileNeighbors.Of(Vector2Int.One, quarter, cell => rows.Split(' ')[2 - cell.y][cell.x] == '#'));
        Assert.Equal(expected, string.Join(" ", quarters.Select(quarter => rules.GetTileSprite(quarter, sheet)?.Name ?? "-")));
    }

    [Fact]
    public void ASheetWithoutOptionalPartsTakesThirtyTwoSprites()
    {
        var sheet = SpriteMap8x8Generator.GetMap([.. Enumerable.Range(1, 40).Select(i => Picture($"{i}"))], false, false, false);
        Assert.Equal(("1", "32"), (sheet[1, 6]!.Name, sheet[6, 1]!.Name));
        Assert.All([sheet[0, 0], sheet[0, 3], sheet[3, 3]], Assert.Null);
    }

    [Fact]
    public void AChangeMarksOnlyTheCellsAroundTheNearestCellOfTheBoard()
    {
        var marks = new CellStateRegistry(5, 4);
        marks.ResetTo(RebuildType.Skip);
        marks.RegisterNeedRebuild(10, -3);

        for (var y = -1; y <= 4; y++)
            for (var x = -1; x <= 5; x++)
                Assert.Equal(x >= 3 && y <= 1, marks.DoesNeedRebuild(x, y));
    }
}
