using Modules.Match3;

namespace Quenlith.Tests.Progress;

public class MoneyboxTest : StartedGameTest
{
    public MoneyboxTest() => Pass(StartTime);

    static MoneyboxManager Manager => MoneyboxManager.Instance;

    [Fact]
    public void WinsFillItFromItsLevelOnAndEverySecondCloseWinPaysMost()
    {
        StatisticsManager.SetLevelNumber(Manager.openLevel - 1, LevelsLibrary.BranchMain);
        Assert.False(Manager.TryAddRandomValueToBox(isOutOfTurns: false));

        StatisticsManager.SetLevelNumber(Manager.openLevel, LevelsLibrary.BranchMain);
        Assert.True(Manager.TryAddRandomValueToBox(isOutOfTurns: true));
        var first = Moneybox.CurrentValue;
        Assert.InRange(first, Manager.minValueRange.startValue, Manager.minValueRange.endValue - 1);

        Manager.TryAddRandomValueToBox(isOutOfTurns: true);
        Assert.Equal((first + Manager.maxValueRange.endValue, 0), (Moneybox.CurrentValue, StatisticsManager.Instance.WinsWithZeroTurnsCount));
    }

    [Fact]
    public void ThePopupFollowsItFromTooLittleToFull()
    {
        var box = Manager.moneybox;
        box.AddValue(box.AvailableToBuyCapacity - 1);
        Ui.ShowPopup(MoneyboxPopupScene.Name);
        Pass(1);
        var item = Assert.IsType<MoneyboxPopup>(Ui.ActivePopups[^1]).moneyboxItem;
        Assert.Equal((false, false, item.headerInfoList[0].headerText), (Manager.Open(), item.IsButtonActive, item.headLabel.Text));

        box.AddValue(1);
        Assert.Equal((true, item.headerInfoList[1].headerText), (item.IsButtonActive, item.headLabel.Text));
        box.AddValue(box.Capacity);
        Assert.Equal((box.Capacity, item.headerInfoList[2].headerText), (Moneybox.CurrentValue, item.headLabel.Text));
        Assert.Equal((true, 0, false), (Manager.Open(), Moneybox.CurrentValue, item.IsButtonActive));
    }
}
