using Modules.Match3;

namespace Quenlith.Tests.Match3;

public sealed class GoalsTest : BoardTest
{
    const string Field = """
        O        D        V  #  O D V
        V        O        R  #  V O B
        R+Grass  R+Grass  G  #  B B G
        """;

    [Fact]
    public void AGoalTakesOnlyWhatItStillNeedsAndLayersCountWithoutAFlight()
    {
        Play(new TextLevel(Field).Goal(ObjectColor.Red, 2).Goal(ProtectionType.Grass, 2).Goal(ObjectColor.Blue, 3));
        var flown = 0;
        var counted = 0;
        Session.TargetsUpdated += _ => flown++;
        TargetManager.TargetsUpdated += (_, _) => counted++;

        Swap(2, 0, Direction.Up);

        Assert.Equal([0, 0, 3], GoalCounts);
        Assert.Equal((2, 2), (flown, counted));
        Assert.DoesNotContain(Board.Cells().ToList(), cell => cell.Content?.Color == ObjectColor.Red);
        Assert.Equal(GameFlowState.InProcess, Session.State);
    }

    [Fact]
    public void HomingBoostersLeaveAGoalAloneOnceEnoughOfThemAimAtIt()
    {
        Play(new TextLevel(Field).Goal(ObjectColor.Red, 1).Goal(ProtectionType.Grass, 2));
        var goals = Board.TargetManager;
        var onGrass = new CellPair(Board[0, 0], Board[0, 0]);
        var otherOnGrass = new CellPair(Board[1, 0], Board[1, 0]);
        var bare = new CellPair(Board[2, 1], Board[2, 1]);

        goals.OnCellSelectedByTargetBooster(onGrass, isCarpetNeeded: false);
        Assert.False(goals.IsCellSuitableForLevelTargets(bare, isCarpetNeeded: false));
        Assert.True(goals.IsCellSuitableForLevelTargets(otherOnGrass, isCarpetNeeded: false));

        goals.OnCellReleasedByTargetBooster(onGrass);
        Assert.True(goals.IsCellSuitableForLevelTargets(bare, isCarpetNeeded: false));
    }
}
