using Modules.Match3;
using static Modules.Match3.Direction;

namespace Quenlith.Tests.Match3;

/// <summary>Which cells and walls the line rockets, bombs, their pairs and the tools hit, on a board of 7 x 7 fixed objects.</summary>
public sealed class BlastAreasTest : DamageTest
{
    const int Size = 7;
    const int Middle = 3;

    /// <summary>It neither falls nor matches, and outlasts two blasts.</summary>
    const string Fill = "Pillow3";

    const string Row = "....... ....... ....... 1111111 ....... ....... .......";
    const string Column = "...1... ...1... ...1... ...1... ...1... ...1... ...1...";
    const string Cross = "...1... ...1... ...1... 1111111 ...1... ...1... ...1...";
    const string WideCross = "..111.. ..111.. 1111111 1111111 1111111 ..111.. ..111..";

    /// <summary>What stands in the middle, what is swapped into it from the left, and how many damages each cell takes, top row first.</summary>
    public static TheoryData<string, string?, string> OpenBoard => new()
    {
        { "HorizontalCracker/R", null, Row },
        { "VerticalCracker/R", null, Column },
        { "Bomb/R", null, "....... ....... ..222.. ..222.. ..222.. ....... ......." },
        { "HorizontalCracker/R", "HorizontalCracker/B", Cross },
        { "VerticalCracker/R", "VerticalCracker/B", Cross },
        { "VerticalCracker/R", "HorizontalCracker/B", Cross },
        { "Bomb/R", "HorizontalCracker/B", WideCross },
        { "VerticalCracker/R", "Bomb/B", WideCross },
        { "Bomb/R", "Bomb/B", "....... .22222. .22222. .22222. .22222. .22222. ......." },
    };

    /// <summary>The same with a gnome right of the middle: it takes the hit, and stops rockets but no bomb.</summary>
    public static TheoryData<string, string?, string> WithBlocker => new()
    {
        { "HorizontalCracker/R", null, "....... ....... ....... 11111.. ....... ....... ......." },
        { "VerticalCracker/R", null, Column },
        { "Bomb/R", null, "....... ....... ..222.. ..222.. ..222.. ....... ......." },
        { "VerticalCracker/R", "HorizontalCracker/B", "...1... ...1... ...1... 11111.. ...1... ...1... ...1..." },
        { "Bomb/R", "HorizontalCracker/B", "..111.. ..111.. 1111111 11111.. 1111111 ..111.. ..111.." },
        { "Bomb/R", "Bomb/B", "....... .22222. .22222. .22222. .22222. .22222. ......." },
    };

    [Theory]
    [MemberData(nameof(OpenBoard))]
    public void ExactlyTheseCellsAreHit(string booster, string? partner, string hits) =>
        Assert.Equal(hits, HitsOf(Around(booster, partner), () => SetOff(partner)));

    [Theory]
    [MemberData(nameof(WithBlocker))]
    public void ABlockerStopsOnlyTheRocketThatMeetsIt(string booster, string? partner, string hits)
    {
        var level = Around(booster, partner);
        level.CellAt(Middle + 1, Middle).Content = new(ObjectType.Gnome);
        Assert.Equal(hits, HitsOf(level, () => SetOff(partner)));
    }

    /// <summary>A floor that changes under a merge must not reset the merged booster.</summary>
    [Theory]
    [MemberData(nameof(OpenBoard))]
    public void OnCarpetTheSameCellsAreHitAndCarpeted(string booster, string? partner, string hits)
    {
        var level = Around(partner is null ? $"{booster}+Carpet" : booster, partner is null ? null : $"{partner}+Carpet");
        Assert.Equal(hits, HitsOf(level, () => SetOff(partner)));
        Assert.Equal(hits.Replace('2', '1'), Carpet());
    }

    /// <summary>
    /// The walls: a right of (4, 3), b above (5, 3), c above (3, 4), d right of (5, 3), e right of (5, 4), f above (4, 3).
    /// Rockets break those across their way, bombs those inside their square; no wall stops either.
    /// </summary>
    [Theory]
    [InlineData("HorizontalCracker/R", null, "ad")]
    [InlineData("VerticalCracker/R", null, "c")]
    [InlineData("Bomb/R", null, "f")]
    [InlineData("HorizontalCracker/R", "VerticalCracker/B", "acd")]
    [InlineData("HorizontalCracker/R", "Bomb/B", "acdef")]
    [InlineData("Bomb/R", "Bomb/B", "abcf")]
    public void ExactlyTheseWallsBreak(string booster, string? partner, string broken)
    {
        (int X, int Y, Direction Side)[] walls = [(4, 3, Right), (5, 3, Up), (3, 4, Up), (5, 3, Right), (5, 4, Right), (4, 3, Up)];
        var level = Around(booster, partner);
        foreach (var (x, y, side) in walls)
            level.Wall(x, y, side);

        var hits = HitsOf(level, () => SetOff(partner));

        var gone = walls.Index().Where(wall => Board[wall.Item.X, wall.Item.Y].GetCellObjectForType(wall.Item.Side)!.Wall is null);
        Assert.Equal(broken, string.Concat(gone.Select(wall => (char)('a' + wall.Index))));
        Assert.Equal(HitsOf(Around(booster, partner), () => SetOff(partner)), hits);
    }

    [Theory]
    [InlineData(InLevelBoosterType.Trowel, "....... ....... ....... ...1... ....... ....... .......")]
    [InlineData(InLevelBoosterType.Hammer, "....... .11111. .11111. .11111. .11111. .11111. .......")]
    [InlineData(InLevelBoosterType.Rollers, Cross)]
    public void AToolRefusesABareVoidThenHitsItsCellsAndCostsNoMove(InLevelBoosterType tool, string hits)
    {
        var level = Around("R", null);
        level.CellAt(0, 0).Content = new(ObjectType.Void);
        Assert.Equal(hits, HitsOf(level, () =>
        {
            Session.InLevelBoosterChanged(tool);
            TapCell(0, 0);
            TapCell(Middle, Middle);
        }));
        Assert.Equal(".", Describe(Middle, Middle));
        Assert.Equal(1, Board.BoostersManager.UsedBoosters[tool]);
        Assert.Equal(0, Session.MovesMake);
    }

    /// <summary>A gnome stands right of the middle, with wall a on its left and b above it. The carpet keeps the trowel off the walls.</summary>
    [Theory]
    [InlineData(InLevelBoosterType.Trowel, "....... ....... ....... ...1... ....... ....... .......", "")]
    [InlineData(InLevelBoosterType.Hammer, "....... .11111. .11111. .11111. .11111. .11111. .......", "ab")]
    [InlineData(InLevelBoosterType.Rollers, Cross, "a")]
    public void NoBlockerOrWallStopsAToolAndItCarriesCarpet(InLevelBoosterType tool, string hits, string broken)
    {
        var level = Around("R+Carpet", null).Wall(Middle + 1, Middle, Left).Wall(Middle + 1, Middle, Up);
        level.CellAt(Middle + 1, Middle).Content = new(ObjectType.Gnome);
        Assert.Equal(hits, HitsOf(level, () =>
        {
            Session.InLevelBoosterChanged(tool);
            TapCell(Middle, Middle);
        }));
        Assert.Equal(hits, Carpet());
        Assert.Equal(broken.Contains('a'), Board[Middle + 1, Middle].LeftCellObject.Wall is null);
        Assert.Equal(broken.Contains('b'), Board[Middle + 1, Middle].TopCellObject.Wall is null);
    }

    [Fact]
    public void AHammerStripsABombOfItsLayersAndLeavesItBothBlasts()
    {
        Play(Around("Bomb/R+Chains2", null));
        var bomb = ObjectAt(Middle, Middle);

        Session.InLevelBoosterChanged(InLevelBoosterType.Hammer);
        TapCell(Middle, Middle);
        WaitUntil(() => !Board.BoostersManager.IsInLevelBoosterProcessing);

        Assert.Empty(bomb.Protections);
        Assert.Equal(DestroyingType.TotalDestroying, bomb.DestroyingType);
        Assert.Equal(1, bomb.Health);
    }

    [Fact]
    public void TheCrossToolHitsItsRowAndColumn() => Assert.Equal(Cross, HitsOf(Around("R", null), () =>
    {
        new CrossInLvlBooster().Execute(Board, Middle, Middle, DamageInfo.From(ObjectAt(Middle, Middle)), isCarpetNeeded: false);
        Board.ProcessTurn();
    }));

    [Fact]
    public void AWideCrossInACornerLeavesOutTheLinesBeyondTheBoard()
    {
        var level = Around(Fill, null);
        level.CellAt(0, 0).Content = new(ObjectType.Bomb, ObjectColor.Red);
        level.CellAt(1, 0).Content = new(ObjectType.VerticalCracker, ObjectColor.Blue);
        Assert.Equal("11..... 11..... 11..... 11..... 11..... 1111111 1111111", HitsOf(level, () => Swipe(1, 0, Left)));
        Assert.Equal(1, Session.MovesMake);
    }

    [Fact]
    public void ARocketThatIsHitAlongItsAxisFiresAcrossItAndKeepsItsColour()
    {
        var level = Around("HorizontalCracker/R", null).Spawning("YGV");
        level.CellAt(5, 0).Content = new(ObjectType.Mirror);
        level.CellAt(5, Middle).Content = new(ObjectType.HorizontalCracker, ObjectColor.Blue);
        Assert.Equal(".....1. .....1. .....1. 1111111 .....1. .....1. .....1.", HitsOf(level, () => SetOff(null)));
        Assert.Equal("B", Describe(5, 0));
    }

    static TextLevel Around(string middle, string? left) => Level(string.Join('\n', Enumerable.Range(0, Size).Select(row =>
        row == Middle ? $"{Fill} {Fill} {left ?? Fill} {middle} {Fill} {Fill} {Fill}" : string.Join(' ', Enumerable.Repeat(Fill, Size)))));

    static void SetOff(string? partner)
    {
        if (partner is not null)
        {
            Swipe(Middle - 1, Middle, Right);
            return;
        }

        Strike(Middle, Middle, DamageInfo.From(ObjectAt(Middle, Middle)));
        Board.ProcessTurn();
    }

    /// <summary>Counts the different damages that reach each cell directly, not as a neighbour's.</summary>
    string HitsOf(TextLevel level, Action fire)
    {
        Play(level);
        HashSet<(Cell? Cell, int Id)> hits = [];
        Board.DamageManager.DamageApplying += (cell, damage) =>
        {
            if ((damage.damageType & (DamageType.UsualDestroy | DamageType.Match)) != 0)
                hits.Add((cell, damage.id));
        };

        fire();
        Settle();

        Assert.Empty(Errors);
        return Draw(cell => hits.Count(hit => hit.Cell == cell));
    }

    static string Carpet() => Draw(cell => cell.HasProtection(ProtectionType.Carpet) ? 1 : 0);

    static string Draw(Func<Cell, int> countOf)
    {
        var counts = Board.CellsReversed().ToList().Where(cell => cell.X < Size).Select(countOf);
        return string.Join(' ', counts.Select(count => count == 0 ? '.' : (char)('0' + count)).Chunk(Size).Select(row => new string(row)));
    }
}
