using Engine.Platform;
using Modules.Match3;
using Modules.Saving;
using static Modules.Match3.InitialBoosterType;
using static Modules.Match3.InLevelBoosterType;

namespace Quenlith.Tests.Progress;

public class BoosterInventoryTest : StartedGameTest
{
    const int LateLevel = 1000;

    public BoosterInventoryTest() => Pass(1);

    static BoostersSettingsManager Inventory => BoostersSettingsManager.Instance;

    [Fact]
    public void ABoosterUnlocksOnItsLevelAndIgnoresFreePeriodsBefore()
    {
        var level = Inventory.InitialBoostersSettingsData.InitialBoostersUnlockData[Bomb];
        var bomb = Inventory.GetInitialBoosterData(Bomb);
        ReachLevel(level - 1);
        Inventory.StartOrExtendInfinityMode(Bomb, TimeSpan.FromHours(1));
        Assert.Equal(InitialBoosterState.Locked, bomb.State);

        ReachLevel(level);
        Assert.Equal((InitialBoosterState.Default, 3, true), (bomb.State, bomb.Count, Inventory.IsInitialBoosterUnlockOnLevel(Bomb)));
    }

    [Fact]
    public void ABoughtBoosterIsSelectedAndTheSelectionIsStoredAsAMask()
    {
        ReachLevel(LateLevel);
        Inventory.ReductInitialBoostersCount(Bomb, 99);
        Inventory.SelectInitialBooster(ColorBall);
        StatisticsManager.Instance.GetInitialBoostersPack(Bomb)!.TryBuyAndApply(null, null);

        Assert.Equal((6, 3), (CustomPlayerPrefs.GetInt("spawn_on_board_booster_types"), CustomPlayerPrefs.GetInt("initial_boosters_Bomb")));
        Assert.Equal([Bomb, ColorBall], Inventory.GetBoostersToSpawn());
    }

    [Fact]
    public void AFreePeriodCostsNoStockAndFollowsTheProtectedClock()
    {
        ReachLevel(LateLevel);
        new AddInfinityInitialBooster(Bomb, durationInSeconds: 600).Apply();
        new AddInfinityInitialBooster(Bomb, durationInSeconds: 1800).Apply();
        Inventory.ReductInitialBoostersCount(Bomb, 1);
        Clock.ShiftDevice(TimeSpan.FromDays(1));
        Clock.Advance(TimeSpan.FromMinutes(39));
        var bomb = Inventory.GetInitialBoosterData(Bomb);
        Assert.Equal((InitialBoosterState.Infinity, 3), (bomb.State, bomb.Count));
        Assert.Equal([Bomb], Inventory.GetBoostersToSpawn());

        Clock.Advance(TimeSpan.FromMinutes(1));
        Step();
        Assert.Equal(InitialBoosterState.Default, bomb.State);
    }

    [Fact]
    public void AUsedToolIsSavedAtOnce()
    {
        Match3Manager.Instance.SendInLevelBoosterUsed(Hammer);

        Assert.Equal(2, new Preferences(Path.Combine(folder, "preferences")).GetInt("in_level_booster_Hammer"));
    }

    [Fact]
    public void OneToolIsArmedAtATimeAndUsingItCostsOneExceptOnTheTestBranch()
    {
        var armed = new List<InLevelBoosterType>();
        Inventory.InLevelBoosterStateChanged += armed.Add;
        Inventory.SetInLevelBoosterCount(Trowel, 0);

        Assert.Equal([false, true, true, true, true], new[] { Trowel, Hammer, Rollers, Hammer, Rollers }.Select(Inventory.TrySelectInLvlBooster));
        Match3Manager.Instance.SendInLevelBoosterUsed(Rollers);
        Match3Manager.Instance.SendResetInLvlBooster();
        Assert.Equal([Hammer, InLevelBoosterType.None, Rollers, InLevelBoosterType.None], armed);

        Match3LevelsManager.Instance.ExternalManager.ActiveBranch = LevelsLibrary.BranchTest;
        Match3Manager.Instance.SendInLevelBoosterUsed(Rollers);
        Assert.Equal((2, false), (Inventory.GetInLevelBoosterCount(Rollers), Inventory.IsInLevelBoosterLocked(Rollers)));
    }

    static void ReachLevel(int level) => StatisticsManager.SetLevelNumber(level, LevelsLibrary.BranchMain);
}
