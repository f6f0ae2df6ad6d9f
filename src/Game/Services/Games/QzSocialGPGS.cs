/*
 * Implements the engine's social interface by calling the platform-side class by method name.
 * Activate stores the web client id, makes the single instance the active platform and then
 * initializes the other side. Requests pass their callback wrapped in a proxy; lists of scores and
 * achievements come back as JSON text, which is read into native records and wrapped in the
 * engine's types before the caller's callback gets them. LeaderboardConfig supplies the type, time
 * scope and row count wherever a caller gives none.
 */
using Engine;
using Engine.Platform;
using Modules.Logging;

namespace Quenlith.Services;

/// <summary>The platform's games service: permissions, leaderboards and achievements. Callbacks come on the platform's thread.</summary>
public sealed class QzSocialGPGS : QzAndroidJavaSingletone<QzSocialGPGS>, ISocialPlatform
{
    const string METHOD_INIT = "QzSocialGPGSInit";
    const string METHOD_UNLOCK_ACHIEVEMENT = "QzSocialGPGSUnlockAchievement";
    const string METHOD_SUBMIT_SCORE = "QzSocialGPGSSubmitScore";
    const string METHOD_SHOW_ACHIEVEMENTS_UI = "QzSocialGPGSShowAchievementsUI";
    const string METHOD_SHOW_LEADERBOARD_UI = "QzSocialGPGSShowLeaderboardUI";
    const string METHOD_LOAD_SCORES = "QzSocialGPGSLoadScores";
    const string METHOD_LOAD_ACHIEVEMENTS = "QzSocialGPGSLoadAchievements";
    const string METHOD_GET_SERVER_AUTH_CODE = "QzSocialGPGSGetServerAuthCode";
    const string METHOD_HAS_PERMISSION = "QzSocialGPGSHasPermission";
    const string METHOD_REQUEST_PERMISSION = "QzSocialGPGSRequestPermission";
    const string METHOD_SIGN_OUT = "QzSocialGPGSSignOut";

    /// <summary>
    /// Null until the first use of Instance, which creates the wrapper.
    /// </summary>
    static readonly Static<QzSocialGPGS?> instance = new(() => null);

    /// <summary>
    /// Null means that no server auth code can be requested; an empty id is never stored here.
    /// </summary>
    string? webClientId;

    QzSocialGPGS() { }

    /// <summary>
    /// Hides the base class's Instance, which is the platform-side class and not this wrapper. The
    /// inherited CallStatic still uses the base one, so both exist side by side.
    /// </summary>
    public static new QzSocialGPGS Instance => instance.Value ??= new QzSocialGPGS();

    public ILocalUser localUser => QzLocalUserGPGS.Instance;

    public bool IsRequestAuthCode => webClientId is not null;

    public LeaderboardConfiguration LeaderboardConfig { get; set; } =
        new(QzLeaderboardGPGS.DEFAULT_LEADERBOARD_TYPE, QzLeaderboardGPGS.DEFAULT_TIME_SCOPE, QzLeaderboardGPGS.DEFAULT_MAX_RANGE);

    /// <summary>Makes this the active social platform, and initializes the platform's side.</summary>
    public static QzSocialGPGS Activate()
    {
        CustomDebug.Log("Activate social for Android");
        // An empty or null id becomes null, so that IsRequestAuthCode needs only a null check.
        Instance.webClientId = QzGPGSSettings.WebClientId() is { Length: > 0 } id ? id : null;
        Social.Active = Instance;
        // The call is made even without an id; the platform then gets a list of one null argument.
        // Social.Active is already set by now, so it stays set if this call throws.
        CallStatic(METHOD_INIT, [Instance.webClientId]);
        return Instance;
    }

    /// <summary>
    /// Any scope other than Today and Week falls back to AllTime, so an unknown value widens the
    /// search instead of failing.
    /// </summary>
    public static QzLeaderboardTimeSpan GetNativeTimeSpan(TimeScope timeScope) => timeScope switch
    {
        TimeScope.Today => QzLeaderboardTimeSpan.Daily,
        TimeScope.Week => QzLeaderboardTimeSpan.Weekly,
        _ => QzLeaderboardTimeSpan.AllTime,
    };

    public bool HasPermission(QzGooglePermission permission) => CallStatic<bool>(METHOD_HAS_PERMISSION, (int)permission);

    /// <summary>
    /// A null callback still gets a proxy, which ignores the answer, so the request itself is
    /// always sent.
    /// </summary>
    public void RequestPermission(QzGooglePermission permission, Action<bool>? callback) =>
        CallStatic(METHOD_REQUEST_PERMISSION, (int)permission, Proxy(callback));

    /// <summary>Empty without a web client id.</summary>
    public string GetServerAuthCode() => IsRequestAuthCode ? CallStatic<string>(METHOD_GET_SERVER_AUTH_CODE) : "";

    public void SignOut() => CallStatic(METHOD_SIGN_OUT);

    public IAchievement CreateAchievement() => new QzAchievementGPGS();

    /// <summary>A progress of exactly 100 unlocks the achievement; any other is refused at once.</summary>
    public void ReportProgress(string achievementId, double progress, Action<bool>? callback)
    {
        // The comparison is exact: 99.9 makes no platform call, and the callback gets false on the
        // caller's own thread before this method returns.
        if (progress == QzAchievementGPGS.Complete)
            CallStatic(METHOD_UNLOCK_ACHIEVEMENT, achievementId, Proxy(callback));
        else
            callback?.Invoke(false);
    }

    /// <summary>
    /// The callback can be passed on as it is because arrays and delegate parameters convert by
    /// reference. The array it receives is really a QzAchievementGPGS[], so storing another kind of
    /// description in it would throw.
    /// </summary>
    public void LoadAchievementDescriptions(Action<IAchievementDescription[]?>? callback) => RequestAchievements(callback);

    public void LoadAchievements(Action<IAchievement[]?>? callback) => RequestAchievements(callback);

    public void ShowAchievementsUI() => CallStatic(METHOD_SHOW_ACHIEVEMENTS_UI);

    /// <summary>
    /// Only the type and the time scope are handed over; the configured row count is not.
    /// </summary>
    public ILeaderboard CreateLeaderboard() => new QzLeaderboardGPGS(LeaderboardConfig.leaderboardType, LeaderboardConfig.timeScope);

    public void ReportScore(long score, string leaderboardId, Action<bool>? callback) =>
        CallStatic(METHOD_SUBMIT_SCORE, score, leaderboardId, Proxy(callback));

    /// <summary>
    /// The configuration is read at the time of the call, so changing it affects later requests and
    /// not one already sent.
    /// </summary>
    public void LoadScores(string leaderboardID, Action<IScore[]?>? callback) =>
        LoadScores(leaderboardID, LeaderboardConfig.leaderboardType, LeaderboardConfig.timeScope, LeaderboardConfig.rowCount, callback);

    public void LoadScores(ILeaderboard leaderboard, Action<bool>? callback) => leaderboard.LoadScores(callback);

    /// <summary>The callback gets null when nothing was loaded, and an empty array when the answer can't be read.</summary>
    public void LoadScores(string leaderboardID, QzLeaderboardType type, TimeScope timeScope, int rowCount, Action<IScore[]?>? callback)
    {
        // Without a callback nobody could receive the scores, so no request is made. The type and
        // the time span cross as integers, so their numeric values must match what the platform's
        // side expects.
        if (callback is not null)
            CallStatic(METHOD_LOAD_SCORES, leaderboardID, (int)type, (int)GetNativeTimeSpan(timeScope), rowCount, Proxy(OnAnswer));

        // The leaderboard id comes from the request, not from the answer, and each score is tagged
        // with it. Null or empty text gives null; text that yields no records gives an empty
        // array.
        void OnAnswer(string? json) =>
            callback(string.IsNullOrEmpty(json) ? null : [.. ReadScores(json, type).Select(score => new QzScoreGPGS(leaderboardID, score))]);
    }

    public bool GetLoading(ILeaderboard leaderboard) => leaderboard.loading;

    public void ShowLeaderboardUI() => CallStatic(METHOD_SHOW_LEADERBOARD_UI);

    /// <summary>This platform has no such request, and never calls back.</summary>
    public void IncrementAchievement(string id, int steps, Action<bool>? callback) { }

    /// <inheritdoc cref="IncrementAchievement"/>
    public void LoadUsers(string[] userIDs, Action<IUserProfile[]> callback) { }

    /// <inheritdoc cref="IncrementAchievement"/>
    public void Authenticate(ILocalUser user, Action<bool> callback) { }

    /// <inheritdoc cref="IncrementAchievement"/>
    public void Authenticate(ILocalUser user, Action<bool, string> callback) { }

    /// <inheritdoc cref="IncrementAchievement"/>
    public void LoadFriends(ILocalUser user, Action<bool> callback) { }

    /// <summary>
    /// Serves both achievement loads, and like LoadScores sends nothing for a null callback. If the
    /// reader returns null, the callback gets null, while an empty list arrives as an empty array.
    /// </summary>
    static void RequestAchievements(Action<QzAchievementGPGS[]?>? callback)
    {
        if (callback is not null)
            CallStatic(METHOD_LOAD_ACHIEVEMENTS, Proxy(OnAnswer));

        void OnAnswer(string? json) =>
            callback(NativeJson.ReadList<QzNativeAchievement>(json)?.Select(record => new QzAchievementGPGS(record)).ToArray());
    }

    /// <summary>
    /// Hides from the caller that the shape of the answer depends on the requested type; the result
    /// is never null.
    /// </summary>
    static List<QzNativeScore> ReadScores(string json, QzLeaderboardType type)
    {
        // A request for the current player is answered with one JSON object, any other with a
        // list, so the type must be the one that was sent.
        if (type != QzLeaderboardType.CurrentPlayer)
            return NativeJson.ReadList<QzNativeScore>(json) ?? [];

        // The single record becomes a list of one, or an empty list if nothing could be read.
        return NativeJson.ReadObject<QzNativeScore>(json) is { } own ? [own] : [];
    }
}
