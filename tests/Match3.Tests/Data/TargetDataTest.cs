using Engine;
using Modules.Match3.Data;

namespace Modules.Match3.Tests.Data;

public class TargetDataTest
{
    [Fact]
    public void ACopyStartsFromWhatIsLeft()
    {
        var goal = new ObjectTargetData(ObjectType.Object, ObjectColor.Red, 10) { TargetCount = 7 };

        var copy = goal.Clone();

        Assert.Equal([7, 7], new int[] { copy.TargetCount, copy.InitialCount });
        Assert.Equal(ObjectColor.Red, copy.Color);
    }

    [Fact]
    public void GrowingGoalsAreDoneAtTheTopAndOthersAtNothing()
    {
        var carpet = new ProtectionTargetData(ProtectionType.Carpet, isIncreasable: true, neededCount: 20, count: 0);
        Assert.False(carpet.IsTargetDone);
        carpet.TargetCount = 21;
        Assert.True(carpet.IsTargetDone);

        Assert.True(new ProtectionTargetData(ProtectionType.Web, isIncreasable: false, neededCount: 0, count: 0).IsTargetDone);
    }

    [Fact]
    public void CookiesShortenOnlyTheWaysOfTheCopy()
    {
        var goal = new HeartsTargetData([new HeartsInfo([Vector2Int.Zero, Vector2Int.Right])], 1);

        goal.Clone().HeartsList![0].heartWayCoordinats!.RemoveAt(0);

        Assert.Equal(2, goal.HeartsList![0].heartWayCoordinats!.Count);
    }
}
