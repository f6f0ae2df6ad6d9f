using Desktop.Services;
using Engine.Platform;
using Quenlith.Services;

namespace Desktop.Tests;

/// <summary>The local games service and its cloud save, for a player who has signed in and allowed saving.</summary>
public class GamesStandInTest : LaunchedGameTest
{
    readonly List<string> reports = [];

    public GamesStandInTest()
    {
        Service.localUser.Authenticate((bool _) => { });
        Pass(1);
        Tap("Be the test player");
        foreach (var permission in new[] { QzGooglePermission.DriveAppFolder, QzGooglePermission.GamesLite })
        {
            Service.RequestPermission(permission, null);
            Pass(1);
            Tap("Allow");
        }
    }

    static QzSocialGPGS Service => QzSocialGPGS.Instance;

    string SaveFile => Path.Combine(folder, LocalCloudSave.FileName);

    [Fact]
    public void TheSaveComesBackInTheNextRunWithLargeNumbersIntact()
    {
        Connect();
        QzSavedGamesGPGS.SetFloat("float", 100000000, false);
        QzSavedGamesGPGS.SetDouble("double", 5000000000, false);
        QzSavedGamesGPGS.SetDateTime("date", monday, false);
        QzSavedGamesGPGS.SetString("text", "Шёлк \"x\"", true);
        Step();

        KillAndLaunchAt(monday.AddDays(1));
        Connect();

        Assert.Equal(["loaded False", "saved True", "loaded True"], reports);
        Assert.Equal(100000000, QzSavedGamesGPGS.GetFloat("float", 0));
        Assert.Equal(5000000000, QzSavedGamesGPGS.GetDouble("double", 0));
        Assert.Equal(monday, QzSavedGamesGPGS.GetDateTime("date"));
        Assert.Equal("Шёлк \"x\"", QzSavedGamesGPGS.GetString("text"));
    }

    [Fact]
    public void AFailedSaveLeavesTheFormerOneWhole()
    {
        File.WriteAllText(SaveFile, """{"stars":3}""");
        Connect();
        Directory.CreateDirectory(SaveFile + ".new");

        QzSavedGamesGPGS.SetInt("stars", 4, true);
        Step(2);

        Assert.Equal(["loaded True", "saved False", "loaded True"], reports);
        Assert.Equal("""{"stars":3}""", File.ReadAllText(SaveFile));
    }

    [Theory]
    [InlineData("")]
    [InlineData("""{"stars":3,"te""")]
    [InlineData(null)]
    public void AnUnreadableSaveIsNeitherAnsweredAsEmptyNorWrittenOver(string? damagedText)
    {
        var text = damagedText ?? """{"stars":3}""";
        File.WriteAllText(SaveFile, text);
        using (damagedText is null ? File.Open(SaveFile, FileMode.Open, FileAccess.ReadWrite, FileShare.None) : null)
        {
            Connect();
            QzSavedGamesGPGS.SetInt("stars", 0, true);
            Step(2);
        }

        Assert.Equal(["saved False"], reports);
        Assert.Equal(text, File.ReadAllText(SaveFile));

        QzSavedGamesGPGS.DeleteGameProgress();
        QzSavedGamesGPGS.Save();
        Step();
        Assert.Equal("saved True", reports[^1]);
    }

    [Fact]
    public void TheBestScoreOfEachPeriodIsRankedAndSigningOutEndsIt()
    {
        Service.ReportScore(100, "stars", null);
        WaitUntil(monday.AddDays(2).AddHours(12));
        Service.ReportScore(40, "stars", null);
        Service.ReportScore(10, "stars", null);

        Assert.Equal("1:120 2:100 3:75", Scores(QzLeaderboardType.Top, TimeScope.AllTime));
        Assert.Equal("2:75 3:40 4:30", Scores(QzLeaderboardType.Centered, TimeScope.Today));
        Assert.Equal("2:100", Scores(QzLeaderboardType.CurrentPlayer, TimeScope.Week));
        Service.SignOut();
        Assert.Null(Scores(QzLeaderboardType.Top, TimeScope.AllTime));
        Assert.False(Service.HasPermission(QzGooglePermission.GamesLite));
    }

    [Fact]
    public void OnlyKnownAchievementsUnlock()
    {
        var results = new List<bool>();
        IAchievement[]? achievements = null;
        Service.ReportProgress("firstStitch", 100, results.Add);
        Service.ReportProgress("unknown", 100, results.Add);
        Service.LoadAchievements(loaded => achievements = loaded);
        Step();

        Assert.Equal([true, false], results);
        Assert.Equal("firstStitch", Assert.Single(achievements!, achievement => achievement.completed).id);
        Assert.Equal(GamesAccount.PlayerName, Service.localUser.userName);
    }

    static string? Scores(QzLeaderboardType type, TimeScope scope)
    {
        IScore[]? scores = [];
        Service.LoadScores("stars", type, scope, 3, loaded => scores = loaded);
        Step();
        return scores is null ? null : string.Join(' ', scores.Select(score => $"{score.rank}:{score.value}"));
    }

    void Connect()
    {
        QzSavedGamesGPGS.OnProgressLoad += success => reports.Add($"loaded {success}");
        QzSavedGamesGPGS.OnProgressSaved += success => reports.Add($"saved {success}");
        QzSavedGamesGPGS.Initialize();
        Step();
    }
}
