namespace Engine.Platform;

/// <summary>A games service with sign-in, achievements and leaderboards. What can't be loaded is reported as null.</summary>
public interface ISocialPlatform
{
    ILocalUser localUser { get; }

    IAchievement CreateAchievement();

    void ReportProgress(string achievementId, double progress, Action<bool>? callback);

    void LoadAchievementDescriptions(Action<IAchievementDescription[]?>? callback);

    void LoadAchievements(Action<IAchievement[]?>? callback);

    void ShowAchievementsUI();

    ILeaderboard CreateLeaderboard();

    void ReportScore(long score, string leaderboardId, Action<bool>? callback);

    void LoadScores(string leaderboardID, Action<IScore[]?>? callback);

    void LoadScores(ILeaderboard leaderboard, Action<bool>? callback);

    bool GetLoading(ILeaderboard leaderboard);

    void ShowLeaderboardUI();

    void LoadUsers(string[] userIDs, Action<IUserProfile[]> callback);

    void Authenticate(ILocalUser user, Action<bool> callback);

    void Authenticate(ILocalUser user, Action<bool, string> callback);

    void LoadFriends(ILocalUser user, Action<bool> callback);
}
