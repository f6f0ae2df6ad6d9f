using Engine;
using Engine.Drawing;
using Engine.Storage;
using Modules.Match3;
using Modules.Match3.Data;
using Quenlith.Match3;

namespace Quenlith.Tests.Match3;

public sealed class BoardSetupTest : BoardTest
{
    static string FullBoard => "S S S S S S S S S\n" + string.Concat(Enumerable.Repeat("? ? ? ? ? ? ? ? ?\n", 9));

    [Theory]
    [InlineData("RGB")]
    [InlineData("YGRBV")]
    public void ASeedGivesOneBoardWithAMoveAndNoMatch(string colors)
    {
        var pictures = new List<string>();
        foreach (var seed in new[] { 1, 2, 3, 4, 1 })
        {
            Open(new TextLevel(FullBoard).Spawning(colors), seed);
            pictures.Add(Picture());
            Assert.DoesNotContain("RandomColored", Picture());
            Assert.False(Board.MatchManager.NeedShuffle);
            Assert.False(Board.MatchManager.Match(), Picture());
        }

        Assert.Equal(pictures[0], pictures[^1]);
        Assert.Equal(4, pictures.Distinct().Count());
    }

    [Fact]
    public void ACellTakesTheOnlyColourThatMakesNoMatchAndIsReportedWithoutOne()
    {
        const string Cross = """
            # # B # #
            # # B # #
            R R ? G G
            """;

        Open(new TextLevel(Cross).Spawning("RGBY"));
        Assert.Equal(ObjectColor.Yellow, Board[2, 0].Content!.Color);
        Assert.Empty(Errors);

        Open(new TextLevel(Cross).Spawning("RGB"));
        Assert.Equal(ObjectType.Object, Board[2, 0].Content!.ObjectType);
        Assert.Equal(["It's impossible to configure this level without matches: Cell[2, 0]!!!"], Errors);
    }

    [Fact]
    public void NineColumnsFillTheScreenBetweenItsMargins()
    {
        Play(FullBoard);

        var halfCell = (ScreenPointOf(1, 0).X - ScreenPointOf(0, 0).X) / 2;
        Assert.Equal(TarvoMatch3ExternalManager.SidePanelWidth, ScreenPointOf(0, 0).X - halfCell, 0.5f);
        Assert.Equal(Screen.Width - TarvoMatch3ExternalManager.SidePanelWidth, ScreenPointOf(8, 0).X + halfCell, 0.5f);
    }

    [Fact]
    public void ABuiltBoardHoldsWhatItsLevelSays()
    {
        var level = new TextLevel("""
            S       #  Void+Crate2/R
            R+Ice2  G> B+Grass
            Candle2 Y  .+Tile
            """).Wall(0, 1, Direction.Right, WallType.Stone).Teleport(0, 0, 1, 0).Exit(2, 0);
        level.CellAt(0, 0).Content!.Health = 3;
        level.CellAt(0, 2).CustomSpawnData = new SpawnData { Objects = [new(new BoardObjectData(ObjectType.Pillow), false, 1)] };

        Open(level);

        Assert.Equal(StoredText.Write(level.Data.Board), StoredText.Write(new BoardData(Board)));
        Assert.Same(Board[1, 0].Teleports[0], Board[0, 0].Teleports[0].PairTeleport);
        Assert.Same(Board[0, 1].RightCellObject, Board[1, 1].LeftCellObject);
        Assert.Equal(new Vector2Int(2, 1), Board.LocalPositionToCoords(Board.CoordsToLocalPosition(2, 1)));
    }

    /// <summary>Such a spawner would be waited for without end.</summary>
    [Fact]
    public void ALevelWhoseSpawnerHasNothingToDropIsRefused()
    {
        var level = new TextLevel("S S S S\n? ? ? ?\n? ? ? ?\n? ? ? ?\n? ? ? ?").With(level => level.Board!.Cells![16].CustomSpawnData = new SpawnData
        {
            Objects = [new(new TextLevel("Void+Web").CellAt(0, 0).Content, false, 1)],
        });
        Assert.False(LevelReader.IsPlayable(level.Data, "The level"));
    }

    /// <summary>Each of these is a mistake that the loader lets through.</summary>
    [Fact]
    public void LevelsWithMistakesThatAreNotFatalComeToRest()
    {
        const string Field = "S S S S\n? ? ? ?\n? ? ? ?\n? ? ? ?\n? ? ? ?";
        TextLevel[] levels =
        [
            new TextLevel(Field).Teleport(0, 0, 1, 3).With(level => level.Board!.VerticalCellObjectDatas![1, 4] = null),
            new TextLevel(Field).Exit(0, 0)
                .With(level => level.Board!.HorizontalCellObjectDatas![0, 0] = new(new WallObjectData { X = 0, Y = 0, Direction = Direction.Down })),
            new TextLevel(Field).With(level => level.Board!.HorizontalCellObjectDatas![0, 0] = new(new WallObjectData { X = 9, Y = 9 })),
            new TextLevel("S S^ S S\nS ? ? ?\n? ? ? ?\n? ? ? ?\n? ? ? S"),
            new TextLevel("S S S S\nVoid ?+Ice+Ice Diamond ?\n? ? ? ?\n? ? ? ?\n? ? ? ?"),
            new TextLevel(Field).With(level => level.Board!.Cells![0].Protections = [new() { ProtectionType = ProtectionType.Ice, Health = 1 }]),
            new TextLevel(Field).Part(0, 0, 2, 2).Part(1, 1, 3, 3).Scrolling(0).Goal(ObjectColor.DarkBlue, 1),
            new TextLevel(Field).With(level => level.Targets = []),
            new TextLevel(Field).Moves(0),
        ];

        foreach (var level in levels)
        {
            Assert.True(LevelReader.IsPlayable(level.Data, "The level"));
            Play(level);
            for (var move = 0; move < 5 && Session.State == GameFlowState.InProcess; move++)
            {
                SwipeAnyMove();
                Settle();
            }
        }
        Assert.DoesNotContain(log.Entries, entry => entry.Exception is not null);
    }

    [Fact]
    public void MasksAreHiddenInEmptyCratesFirstAndNeverInColouredOnes()
    {
        const string Crates = "HiddenMask+Crate Void+Crate/R Void+Crate G+Crate";

        Open(new TextLevel(Crates).Goal(ObjectType.HiddenMask, 2));
        AssertBoard("HiddenMask+Crate Void+Crate/R HiddenMask+Crate G+Crate");

        Open(new TextLevel(Crates).Goal(ObjectType.HiddenMask, 9));
        AssertBoard("HiddenMask+Crate Void+Crate/R HiddenMask+Crate HiddenMask+Crate");
    }
}
