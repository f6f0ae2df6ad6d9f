using Engine;
using Engine.Platform;
using Modules.Match3;
using Modules.Saving;

namespace Quenlith.Tests.Progress;

public class StatisticsManagerTest : GameTest
{
    readonly List<string> events = [];

    static StatisticsManager Player => StatisticsManager.Instance;

    protected override void Prepare()
    {
        new SceneObject("Match3LevelsManager").Add<Match3LevelsManager>(Match3LevelsManagerTemplate.Fill);
        new SceneObject("StatisticsManager").Add<StatisticsManager>().Initialize();
        StatisticsManager.OnSoftCurrencyCountChanged += value => events.Add($"stars {value}");
        StatisticsManager.OnHardCurrencyCountChanged += value => events.Add($"gems {value}");
        StatisticsManager.OnLevelNumberChanged += value => events.Add($"level {value}");
    }

    [Fact]
    public void ANewPlayerHasWhatTheSettingsGive()
    {
        Assert.Equal((2, 50, 1, 0, -1), (Player.SoftCurrency, Player.HardCurrency, StatisticsManager.GetLevelNumber(),
            StatisticsManager.GetLevelAttempt(1), Player.CurrentLivesCount));
        Assert.True(StatisticsManager.IsFirstLaunch && Player.AreMatch3TutorialsEnabled && Player.WereLivesDecrementedCorrectly);
        Assert.False(Player.IsPayer);
    }

    [Fact]
    public void StarsAndGemsAreCountedAndTold()
    {
        Player.AddSoftCurrency(1);
        Player.AddSoftCurrency(0);
        Player.AddSoftCurrency(-3);
        Assert.False(Player.SubtractStars(4));
        Assert.True(Player.SubtractStars(3));
        Player.DecreaseHardCurrency(5);
        Player.AddHardCurrency(2);

        Assert.Equal(["stars 3", "stars 0", "gems 45", "gems 47"], events);
        Assert.Equal((5, 2), (Player.CurrentLevelHardSpend, Player.LastHardCurrencyReward));
        Assert.Contains("Added soft currency must have positive value!", log.Texts(LogLevel.Warning));
    }

    [Fact]
    public void StarsThatDidNotArriveInTimeAreThereAtTheNextStart()
    {
        Player.RememberStarsWin = 3;
        CustomPlayerPrefs.Save();

        Restart();

        Assert.Equal((5, 0), (Player.SoftCurrency, Player.RememberStarsWin));
    }

    [Fact]
    public void EachBranchHasLevelsAndAttemptsOfItsOwn()
    {
        StatisticsManager.IncrementLevelNumber();
        StatisticsManager.SetLevelNumber(2, "Main");
        StatisticsManager.SetLevelNumber(7, "Test");
        Assert.Equal(1, StatisticsManager.IncrementLevelAttempt(12));
        Assert.Equal(2, StatisticsManager.IncrementLevelAttempt(12, "Main"));

        Assert.Equal(["level 2", "level 7"], events);
        Assert.Equal((1, 0), (StatisticsManager.GetLevelCompletedNumber(), StatisticsManager.GetLevelAttempt(12, "Test")));
        Assert.Equal((2, 7, 2), (CustomPlayerPrefs.GetInt("level_number_Main"), CustomPlayerPrefs.GetInt("level_number_Test"),
            CustomPlayerPrefs.GetInt("level_attempt__12_Main")));
    }

    [Fact]
    public void TheSessionCountsAllItsSeconds()
    {
        Player.SetSessionStart();
        Assert.Equal(0, Player.SessionDuration);

        CustomPlayerPrefs.SetDateTime(GamePreferences.SessionStartTime, Clock.UtcNow.AddSeconds(-125), false);
        Assert.Equal(125, Player.SessionDuration);
    }

    [Fact]
    public void ListsComeBackAsTheyWereStored()
    {
        StatisticsManager.SetIntList("numbers", [3, -1, 40]);
        Assert.Equal([3, -1, 40], StatisticsManager.GetIntList("numbers"));
        Assert.Equal([""], StatisticsManager.GetList("nothing"));
        Assert.Empty(StatisticsManager.GetIntList("nothing"));
    }
}
