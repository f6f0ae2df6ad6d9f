using System.Numerics;
using Modules.Match3;
using Modules.Match3.Data;
using Quenlith.Match3;

namespace Quenlith.Tests.Match3;

public class LevelScreenTest : BoardTest
{
    /// <summary>Swiping the third piece of the bottom row to the right matches three red ones.</summary>
    internal const string OneRedMatch = """
        S S S S S
        G B Y B Y
        Y G B G G
        R R Y R B
        """;

    static Match3GameScreen Screen => TarvoMatch3ExternalManager.Instance.Match3GameScreen!;

    static TargetItem Slot => Screen.targetBlockSlots.Slots[0];

    [Fact]
    public void TheSelectedPieceIsMarkedUntilTheSelectionMovesOrEnds()
    {
        Play(new TextLevel(OneRedMatch).Goal(ObjectColor.Red, 300));

        TapCell(0, 0);
        Pass(3);
        Assert.Equal([(0, 0)], MarkedCells());

        TapCell(3, 2);
        Pass(0.1f);
        Assert.Equal([(3, 2)], MarkedCells());

        TapCell(3, 2);
        Pass(0.1f);
        Assert.Empty(MarkedCells());

        List<(int, int)> MarkedCells() => [.. Board.Cells().ToList().Select(cell => (cell.X, cell.Y)).Where(cell => IsMarked(cell.X, cell.Y))];
    }

    [Fact]
    public void APieceThatWasSelectedWhileTheLevelIsWonLosesItsMark()
    {
        Play(new TextLevel(OneRedMatch).Spawning("YGBV").Goal(ObjectColor.Red, 3));
        Swipe(2, 0, Direction.Right);
        Board.TryProcessCellTap(4, 2);
        Assert.True(IsMarked(4, 2));

        WaitUntil(() => Session.State == GameFlowState.LevelCompleted);
        Step(2);

        Assert.False(IsMarked(4, 2));
    }

    [Fact]
    public void OnlyAPieceOfThePartInPlayIsMarked()
    {
        Play(new TextLevel("""
            O D V Y  O D V
            V O R G  V O R
            R R G Y  R R G
            """).Part(0, 0, 3, 2).Part(4, 0, 6, 2).Goal(ObjectColor.Red, 6));
        TapCell(4, 2);
        Pass(0.1f);
        Assert.False(IsMarked(4, 2));

        Swipe(2, 0, Direction.Up);
        Board.TryProcessCellTap(3, 2);
        Assert.True(IsMarked(3, 2));
        WaitUntil(() => Board is { CurrentLevelPartIndex: 1, IsAtRest: true });
        Assert.False(IsMarked(3, 2));
    }

    [Fact]
    public void CollectedPiecesFlyToTheirSlotAndCountOnlyWhenTheyArrive()
    {
        Play(new TextLevel(OneRedMatch).Spawning("YGBV").Goal(ObjectColor.Red, 3).Goal(ObjectColor.Orange, 1));
        var piece = Board[0, 0].Content!;

        Swipe(2, 0, Direction.Right);
        WaitUntil(() => piece.Owner.Layer == DefaultTargetCollector.InterfaceLayer);
        Assert.Equal("19", Screen.movesText.Text);
        Assert.Equal("3", Slot.TextLabel.Text);

        var distance = float.MaxValue;
        while (piece.Owner.Layer == DefaultTargetCollector.InterfaceLayer)
        {
            distance = (piece.Transform.Position - Slot.BlockSprite.Transform.Position).AsVector2().Length();
            Step();
        }

        Assert.InRange(distance, 0, Cell.Size);
        Settle();
        Assert.True(Slot.DoneIcon.IsActive);
        Assert.False(Slot.TextLabel.IsActive);
        Assert.Equal("1", Screen.targetBlockSlots.Slots[1].TextLabel.Text);
    }

    [Fact]
    public void AGrowingGoalCountsDownToItsMaximumAndOtherObjectsChangeNothing()
    {
        Play(OneRedMatch);
        var goals = Screen.targetBlockSlots;
        goals.Init([new ProtectionTargetData(ProtectionType.Carpet, isIncreasable: true, neededCount: 5, count: 1)]);
        var carpet = new AnyGoal();
        Assert.Equal("4", Slot.TextLabel.Text);

        goals.ChangeTargetCount(Board[0, 0].Content!, null);
        goals.ChangeTargetCount(carpet, null);
        Assert.Equal("3", Slot.TextLabel.Text);
        Assert.False(Slot.DoneIcon.IsActive);

        goals.ChangeTargetCount(carpet, 5);
        Assert.True(Slot.DoneIcon.IsActive);
    }

    [Theory]
    [InlineData(1, 50)]
    [InlineData(2, 53)]
    [InlineData(3, 56)]
    [InlineData(5, 62)]
    public void TheRewardGrowsWithTheLevel(int level, int reward)
    {
        Pass(StartTime);
        StatisticsManager.SetLevelNumber(level, LevelsLibrary.BranchMain);
        Assert.Equal(reward, Match3LevelsManager.Host.GetReward());
    }

    [Theory]
    [InlineData("Main/0")]
    [InlineData("Main/9999")]
    [InlineData("Nowhere/1")]
    public void ALevelThatDoesNotExistIsRefusedByName(string level) =>
        Assert.Contains(level, Assert.Throws<ArgumentException>(() => DirectLevel.Open(level)).Message);

    static bool IsMarked(int x, int y) => Board[x, y].Owner.FindInChildren<FxHandler>() is not null;

    sealed class AnyGoal : ITarget
    {
        public bool IsTarget(TargetData? baseTargetData) => true;

        public ITargetCollectible GetTargetCollectible() => new DefaultTargetCollector();

        public void CreateTargetFlyEffect() { }

        public void ChangeSortingLayerToUpper() { }
    }
}
