using Engine.Platform;

namespace Quenlith.Tests.Progress;

public class LivesManagerTest : StartedGameTest
{
    DateTime now = new(2030, 3, 4, 12, 0, 0, DateTimeKind.Utc);

    public LivesManagerTest() => Pass(1);

    static LivesManager Lives => LivesManager.Instance;

    static StatisticsManager Statistics => StatisticsManager.Instance;

    protected override void Prepare()
    {
        Clock.FollowFrames(now);
        base.Prepare();
    }

    [Fact]
    public void TheLastLifeAndTheRefillAreAnnounced()
    {
        var heard = new List<string>();
        Lives.FillLivesCount(1);
        Lives.CurrentLivesCountChanged += count => heard.Add($"{count}");
        Lives.NoMoreLives += () => heard.Add("none");
        Lives.StateChanged += state => heard.Add($"{state}");

        Lives.DecrementLivesCount();
        Lives.DecrementLivesCount();
        Lives.BuyAndAppplyLivesPack(null, null);

        Assert.Equal(["0", "none", "NotEnough", "5", "Enough", "Full"], heard);
        Assert.Equal(50 - Lives.CurrentLivesPack!.Cost, Statistics.HardCurrency);
    }

    [Theory]
    [InlineData(0, 2, 10)]
    [InlineData(15, 3, 25)]
    [InlineData(95, 5, 0)]
    public void LivesComeBackOnTheirGridWhileTheGameIsClosed(int minutesAway, int lives, int minutesToNext)
    {
        for (var i = 0; i < 3; i++)
            Lives.DecrementLivesCount();
        KillAndReturnAfter(TimeSpan.FromMinutes(20 + minutesAway));

        Assert.Equal(lives, Lives.CurrentLivesCount);
        Assert.Equal(lives == 5 ? 0 : minutesToNext + (4 - lives) * 30, Lives.RefillAllLivesTime.TotalMinutes, 0.1);
    }

    [Theory]
    [InlineData(5, false)]
    [InlineData(5, true)]
    [InlineData(3, false)]
    [InlineData(3, true)]
    public void ALostLevelCostsOneLifeWheneverTheGameIsKilled(int livesBefore, bool isKilledWhileSaving)
    {
        while (Lives.CurrentLivesCount > livesBefore)
            Lives.DecrementLivesCount();
        BeginLevel();

        Lives.DecrementLivesCount();
        if (isKilledWhileSaving)
            UndoLastSave();
        KillAndReturnAfter(TimeSpan.FromMinutes(10));

        Assert.Equal(livesBefore - 1, Lives.CurrentLivesCount);
        Assert.Equal(20, Lives.NextLifeRecoveryTimeLeft.TotalMinutes, 0.1);
    }

    [Fact]
    public void LivesThatCameBackSurviveAKillWhileTheyAreSaved()
    {
        for (var i = 0; i < 3; i++)
            Lives.DecrementLivesCount();
        Clock.Advance(TimeSpan.FromMinutes(70));
        Step();

        UndoLastSave();
        KillAndReturnAfter(TimeSpan.Zero);

        Assert.Equal(4, Lives.CurrentLivesCount);
        Assert.Equal(20, Lives.NextLifeRecoveryTimeLeft.TotalMinutes, 0.1);
    }

    [Fact]
    public void ARecoveryThatStartsInTheFutureStartsNow()
    {
        Lives.DecrementLivesCount();
        KillAndReturnAfter(TimeSpan.FromDays(-200));
        Assert.Equal(30, Lives.NextLifeRecoveryTimeLeft.TotalMinutes, 0.1);

        Clock.Advance(TimeSpan.FromMinutes(30));
        Step();
        Assert.Equal(5, Lives.CurrentLivesCount);
    }

    [Fact]
    public void InfiniteLivesCoverLostAndInterruptedLevelsUntilTheyEnd()
    {
        Lives.DecrementLivesCount();
        Lives.StartOrExtendInfinityLivesMode(TimeSpan.FromMinutes(10));
        Lives.StartOrExtendInfinityLivesMode(TimeSpan.FromMinutes(5));
        BeginLevel();
        Lives.DecrementLivesCount();
        Assert.Equal((5, true), (Lives.CurrentLivesCount, Statistics.WereLivesDecrementedCorrectly));

        BeginLevel();
        KillAndReturnAfter(TimeSpan.FromMinutes(14));
        Assert.Equal((5, LivesConsumptionMode.InfinityLives), (Lives.CurrentLivesCount, Lives.LivesConsumptionMode));

        Clock.Advance(TimeSpan.FromMinutes(1));
        Step();
        Lives.DecrementLivesCount();
        Assert.Equal((4, LivesConsumptionMode.Default), (Lives.CurrentLivesCount, Lives.LivesConsumptionMode));
    }

    static void BeginLevel()
    {
        Statistics.LastMatch3GameStartTime = Clock.ProtectedUtcNow;
        Statistics.WereLivesDecrementedCorrectly = false;
    }

    void KillAndReturnAfter(TimeSpan away)
    {
        now = Clock.ProtectedUtcNow + away;
        Restart();
        Pass(1);
    }
}
