/*
 * Loads scores through QzSocialGPGS and keeps the last result for the engine's leaderboard
 * interface. LoadScores and LoadLocalUserScore share Load, which sends the request and either
 * passes the answer on to be stored or ends in Finish with false. For types other than
 * CurrentPlayer, LoadScores chains a second request for the player's own row, and its end is the
 * end of the whole sequence. The id must be set first, since it is read when a request is sent.
 */
using Engine.Platform;

namespace Quenlith.Services;

/// <summary>A leaderboard of the games service. Its scores are written, and its callbacks come, on the platform's thread.</summary>
public sealed class QzLeaderboardGPGS(
    QzLeaderboardType type = QzLeaderboardGPGS.DEFAULT_LEADERBOARD_TYPE, TimeScope scope = QzLeaderboardGPGS.DEFAULT_TIME_SCOPE) : ILeaderboard
{
    public const string DEFAULT_TITLE = "Default";
    public const int DEFAULT_MAX_RANGE = 25;
    public const QzLeaderboardType DEFAULT_LEADERBOARD_TYPE = QzLeaderboardType.CurrentPlayer;
    public const TimeScope DEFAULT_TIME_SCOPE = TimeScope.AllTime;

    /// <summary>The row count that asks for the player's own score.</summary>
    const int OwnRow = -1;

    public string id { get; set; } = "";

    public string title => DEFAULT_TITLE;

    public uint maxRange => DEFAULT_MAX_RANGE;

    public TimeScope timeScope { get; set; } = scope;

    public QzLeaderboardType LeaderboardType { get; set; } = type;

    public bool loading { get; private set; }

    public IScore? localUserScore { get; private set; }

    public IScore[]? scores { get; private set; }

    public Range range { get => throw Unsupported(); set => throw Unsupported(); }

    public UserScope userScope { get => throw Unsupported(); set => throw Unsupported(); }

    public void SetUserFilter(string[] userIDs) => throw Unsupported();

    /// <summary>Unless it shows only the player's own score, it loads that one too before it calls back.</summary>
    public void LoadScores(Action<bool>? callback) => Load(LeaderboardType, (int)maxRange, callback, loaded =>
    {
        // Stored before the second request, so these scores stay even if that one fails and the
        // callback gets false.
        scores = loaded;
        if (LeaderboardType == QzLeaderboardType.CurrentPlayer)
            Finish(true, callback);
        else
            LoadLocalUserScore(callback);
    });

    public void LoadLocalUserScore(Action<bool>? callback) => Load(QzLeaderboardType.CurrentPlayer, OwnRow, callback, loaded =>
    {
        // Load calls this only with at least one score, so the first exists.
        localUserScore = loaded[0];
        Finish(true, callback);
    });

    static NotImplementedException Unsupported() => new("The games service has no ranges, user scopes or user filters.");

    void Load(QzLeaderboardType rows, int rowCount, Action<bool>? callback, Action<IScore[]> take)
    {
        loading = true;
        QzSocialGPGS.Instance.LoadScores(id, rows, timeScope, rowCount, loaded =>
        {
            // A null or empty answer counts as a failure and leaves the earlier scores in place.
            if (loaded is { Length: > 0 })
                take(loaded);
            else
                Finish(false, callback);
        });
    }

    void Finish(bool success, Action<bool>? callback)
    {
        // Cleared first, so that the callback sees no load in progress and can start the next one.
        loading = false;
        callback?.Invoke(success);
    }
}
