using Engine.Platform;
using Quenlith.Services;

namespace Quenlith.Tests.Services;

/// <summary>The wrappers of vibration, games service and saved games, on a platform that answers what the test says.</summary>
public class GamesServiceTest : GameTest
{
    readonly RecordingPlatform platform = new();

    static QzSocialGPGS Service => QzSocialGPGS.Instance;

    protected override void Prepare()
    {
        Platform.Register(Platform.NameOf(nameof(QzVibrationManager)), platform);
        Platform.Register(Platform.NameOf(nameof(QzSocialGPGS)), platform);
        Platform.Register(QzLocalUserGPGS.NativeClassName, platform);
        Platform.Register(QzSavedGamesGPGS.NativeClassName, platform);
    }

    [Fact]
    public void OnlyAllowedVibrationsReachThePlatform()
    {
        var settings = QzVibrationSettings.Instance;
        settings.vibrationSettingsList[0] = settings.vibrationSettingsList[0] with { disabled = true };
        foreach (var type in new[] { VibrationType.None, VibrationType.Pop, VibrationType.ImpactHeavy, VibrationType.Selection })
            QzVibrationManager.PlayVibration(type);
        QzVibrationManager.IsVibrationEnabled = false;
        QzVibrationManager.PlayVibration(VibrationType.Alert);
        QzVibrationManager.IsVibrationEnabled = true;
        settings.isVibrationOn = false;
        QzVibrationManager.PlayVibration(VibrationType.Alert);

        Assert.Equal([[35L, 200, false], [15L, 15, true]], platform.CallsOf("QzVibrationManagerPlayVibration"));
    }

    [Fact]
    public void WhatNeedsNoAnswerIsNotSent()
    {
        var results = new List<bool>();
        Service.ReportProgress("a", 99.9, results.Add);
        Service.LoadAchievements(null);
        QzSavedGamesGPGS.SetInt("a", 1, saveServerImmediately: true);

        Assert.Equal("", Service.GetServerAuthCode());
        Assert.Equal([false], results);
        Assert.Empty(platform.calls);
    }

    [Fact]
    public void ATopLeaderboardLoadsUntilThePlayersOwnScoreHasCome()
    {
        var board = new QzLeaderboardGPGS(QzLeaderboardType.Top, TimeScope.Week) { id = "stars" };
        var results = new List<bool>();
        board.LoadScores(results.Add);
        LastCallback.OnCallback("""[{"score":5000000000,"rank":4294967298,"timestampMillis":86400000}]""");
        Assert.True(board.loading);
        Assert.Empty(results);

        LastCallback.OnCallback("""{"score":7}""");
        board.LoadScores(results.Add);
        LastCallback.OnCallback("""[{"score":""");

        Assert.Equal([["stars", 2, 1, 25], ["stars", 0, 1, -1], ["stars", 2, 1, 25]], platform.calls.Select(call => call.Arguments[..^1]));
        Assert.Equal([true, false], results);
        var score = Assert.Single(board.scores!);
        Assert.Equal((5000000000, 2, new DateTime(1970, 1, 2)), (score.value, score.rank, score.date));
        Assert.Equal((false, 7), (board.loading, board.localUserScore!.value));
    }

    [Theory]
    [InlineData("""[{"type":1,"currentSteps":3,"totalSteps":4},{"type":1},{"state":0},{"state":2}]""", "75 0 100 0")]
    [InlineData("", null)]
    [InlineData("{}", null)]
    [InlineData("[1]", null)]
    [InlineData("""[{"id":""", null)]
    public void AchievementsAreReadOrReportedAsNull(string json, string? percents)
    {
        var loaded = "no answer";
        Service.LoadAchievements(list => loaded = list is null ? null : string.Join(' ', list.Select(item => item.percentCompleted)));
        LastCallback.OnCallback(json);

        Assert.Equal(percents, loaded);
    }

    [Theory]
    [InlineData("")]
    [InlineData("""{"a":1,"b""")]
    [InlineData("[1]")]
    public void AnAnswerThatIsNoTableEmptiesTheSavedGame(string json)
    {
        var (_, loaded) = Connect();
        var results = new List<bool>();
        QzSavedGamesGPGS.OnProgressLoad += results.Add;
        loaded.OnCallback("""{"a":2.5,"b":"text"}""");
        Assert.Equal((2, "2.5", true), (QzSavedGamesGPGS.GetInt("a", 0), QzSavedGamesGPGS.GetString("a"), QzSavedGamesGPGS.GetBool("b", true)));

        loaded.OnCallback(json);

        Assert.Equal([true, false], results);
        Assert.False(QzSavedGamesGPGS.HasKey("a") || QzSavedGamesGPGS.IsLoaded);
    }

    [Fact]
    public void OnlyChangesAreSavedAndAFailedSaveLoadsAgain()
    {
        QzSavedGamesGPGS.SetInt("early", 1, saveServerImmediately: true);
        var (saved, _) = Connect();
        QzSavedGamesGPGS.Save();
        QzSavedGamesGPGS.DeleteKey("absent");
        QzSavedGamesGPGS.DeleteAll();
        QzSavedGamesGPGS.DeleteAll();
        saved.OnCallback(false);

        Assert.Equal(["""{"early":1}""", "{}"], platform.CallsOf("QzSavedGamesGPGSSaveGameProgress").Select(arguments => arguments[0]));
        Assert.Equal(2, platform.CallsOf("QzSavedGamesGPGSLoadGameProgress").Count);
    }

    IPexanorCallback LastCallback => (IPexanorCallback)platform.calls[^1].Arguments[^1]!;

    (IPexanorCallback Saved, IPexanorCallback Loaded) Connect()
    {
        QzSavedGamesGPGS.Initialize();
        platform.answers["QzLocalUserGPGSIsAuthenticated"] = true;
        platform.answers["QzSocialGPGSHasPermission"] = true;
        LastCallback.OnCallback(true);
        var callbacks = Assert.Single(platform.CallsOf("QzSavedGamesGPGSSetCallbacks"));
        return ((IPexanorCallback)callbacks[0]!, (IPexanorCallback)callbacks[1]!);
    }
}
