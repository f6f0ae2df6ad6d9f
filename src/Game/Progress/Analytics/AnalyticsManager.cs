using System.Globalization;
using Modules.Logging;
using Modules.Match3;
using Modules.Match3.Data;
using Modules.Saving;
using Modules.Singletons;
using Quenlith.Services;
using static Quenlith.AnalyticsKeys;

namespace Quenlith;

/// <summary>Sends the game's events to the analytics and attribution services.</summary>
public class AnalyticsManager : SingletonComponent<AnalyticsManager>, IInitializable
{
    const string ManifestVersion = "0";
    const int PausedResult = -1;

    /// <summary>Writes every event to the debug log as well.</summary>
    public bool debugEvents;

    /// <summary>The levels whose win is also reported to the attribution service.</summary>
    public List<int> appsflyerLevelsToLog = [];

    /// <summary>For each start booster, 1 if the running level began with it.</summary>
    Dictionary<InitialBoosterType, int> initialBoostersData = [];

    bool isLevelLoaded;

    public IReadOnlyList<int> AppsflyerLevelsToLog => appsflyerLevelsToLog;

    /// <summary>The level being played while the level screen is shown; elsewhere the level that was completed last.</summary>
    public static int ScreenLevelNumber => UiManager.Instance.ActiveScreens is [{ ScreenType: UiScreenType.Match3Game }, ..]
        ? StatisticsManager.GetLevelNumber()
        : StatisticsManager.GetLevelCompletedNumber();

    static StatisticsManager Statistics => StatisticsManager.Instance;

    static string ProjectVersion => CustomPlayerPrefs.GetString(GamePreferences.ApplicationVersion);

    public void Initialize()
    {
        QzFirebaseManager.SetUserConsent(true);
        QzAppsflyerManager.SetUserConsent(true);
        QzFacebookManager.SetUserConsent(true);
        QzFirebaseManager.Initialize();
        QzAppsflyerManager.Initialize();
        QzFacebookManager.Initialize();
    }

    public void SendEvent(string eventName, Dictionary<string, object> eventData, bool firebase, bool appsflyer)
    {
        if (firebase)
            QzFirebaseManager.LogEvent(eventName, eventData);
        if (appsflyer)
            QzAppsflyerManager.LogRichEvent(eventName, eventData.ToDictionary(entry => entry.Key, entry => TextOf(entry.Value)));

        var payload = eventData.Select(entry => $"{entry.Key}: {TextOf(entry.Value)}");
        LogIfDebugging($"{eventName}\n==PAYLOAD==\n{string.Join("\n", payload)}\n");
    }

    public void SendEvent(string eventName, bool firebase, bool appsflyer)
    {
        if (firebase)
            QzFirebaseManager.LogEvent(eventName);
        if (appsflyer)
            QzAppsflyerManager.LogEvent(eventName);
        LogIfDebugging(eventName);
    }

    public void SendEvent(string eventName, int value, bool firebase, bool appsflyer)
    {
        if (firebase)
            QzFirebaseManager.LogEvent(eventName, value);
        if (appsflyer)
            QzAppsflyerManager.LogEvent(eventName, TextOf(value));
        LogIfDebugging($"{eventName}: {TextOf(value)}");
    }

    public void SetUserProperty(string propertyName, string propertyValue) => QzFirebaseManager.SetUserProperty(propertyName, propertyValue);

    public void SetScreenName(string screenName, string screenClass) => QzFirebaseManager.SetScreenName(screenName, screenClass);

    /// <summary>This is also what counts an attempt at the level.</summary>
    public void SendLevelStartAnalyticsEvent()
    {
        var level = StatisticsManager.GetLevelNumber();
        var selected = BoostersSettingsManager.SelectedInitialsBoosterTypes;
        initialBoostersData = BoostersSettingsManager.InitialBoosterTypes.ToDictionary(type => type, type => selected.Contains(type) ? 1 : 0);
        Send(EventNames.LevelStart, new()
        {
            [Parameters.AttemptID] = StatisticsManager.IncrementLevelAttempt(level),
            [Parameters.LevelNumber] = level,
            [Parameters.LevelSeed] = Match3LevelsManager.Instance.RandomSeed,
            [Parameters.TurnsAtStart] = Match3Manager.Instance.MovesLeft,
            [Parameters.BoostersAtStart] = GetBoostersJSON(initialBoostersData, null),
            [Parameters.SoftCurrent] = Statistics.SoftCurrency,
            [Parameters.Vitality] = Statistics.CurrentLivesCount,
            [Parameters.ProjectVersion] = ProjectVersion,
            [Parameters.ManifestVersion] = ManifestVersion,
        });
    }

    /// <summary>After a win the level number has advanced already. A level that is still loading has nothing to report.</summary>
    public void SendLevelFinishAnalyticsEvent(bool win, string reason)
    {
        var session = Match3Manager.Instance;
        if (session.Board is not { } board || !isLevelLoaded)
            return;

        var level = win ? StatisticsManager.GetLevelCompletedNumber() : StatisticsManager.GetLevelNumber();
        var stars = win ? 1 : 0;
        var usedTools = BoostersSettingsManager.InLevelBoosterTypes.ToDictionary(tool => tool, board.BoostersManager.UsedBoosters.GetValueOrDefault);
        Send(EventNames.LevelFinish, new()
        {
            [Parameters.AttemptID] = StatisticsManager.GetLevelAttempt(level),
            [Parameters.LevelNumber] = level,
            [Parameters.LevelSeed] = Match3LevelsManager.Instance.RandomSeed,
            [Parameters.LevelResult] = reason == LevelFinishReason.Pause ? PausedResult : stars,
            [Parameters.HardSpend] = Statistics.CurrentLevelHardSpend,
            [Parameters.ReshuffleCount] = board.MatchManager.ReshuffleCount,
            [Parameters.ProjectVersion] = ProjectVersion,
            [Parameters.InLvlBoostersUsed] = GetBoostersJSON(null, usedTools),
            [Parameters.TurnsLeft] = session.MovesLeft,
            [Parameters.TurnsPurchased] = session.MovesPurchased,
            [Parameters.ReasonExit] = reason,
            [Parameters.InitialBoostersUsed] = GetBoostersJSON(initialBoostersData, null),
            [Parameters.SoftCurrencyGet] = stars,
            [Parameters.LevelTarget] = GetLevelTargetJSON(board.TargetManager.LevelProgress),
            [Parameters.ManifestVersion] = ManifestVersion,
        });
        if (win && appsflyerLevelsToLog.Contains(level))
            SendEvent(EventNames.LevelPrefix + level, firebase: false, appsflyer: true);
    }

    public void SendLoseLevelFinishAnalyticsEvent(string reason) => SendLevelFinishAnalyticsEvent(win: false, reason);

    /// <summary>The payer type is 1 for a player who had paid before this purchase, else 0.</summary>
    public void SendPurchaseEvent(ShopItem shopItem, PurchaseCallbackInfo purchaseCallbackInfo, string purchaseSource, int payerType)
    {
        Send(EventNames.Purchase, new()
        {
            [Parameters.ProductID] = shopItem.ShopItemID,
            [Parameters.PurchaseType] = purchaseSource,
            [Parameters.UserPayingType] = payerType,
            [Parameters.CurrencyGetHardCount] = shopItem.GemsCount,
            [Parameters.LevelNumber] = ScreenLevelNumber,
        });
        SetUserProperty(UserProperties.Payer, Statistics.IsPayer ? "1" : "0");
    }

    public void SendBankEvent() => Send(EventNames.Bank, new()
    {
        [Parameters.HardCurrent] = Statistics.HardCurrency,
        [Parameters.SoftCurrent] = Statistics.SoftCurrency,
        [Parameters.LevelNumber] = ScreenLevelNumber,
    });

    /// <summary>The buy button of a pack of boosters was pressed, whether the player can pay or not.</summary>
    public void SendBoosterOfferEvent(string eventName, ProductEntities pack) => SendWithPlayerState(eventName, new()
    {
        [Parameters.ProductHardId] = pack.ProductID,
        [Parameters.ProductHardCost] = pack.Cost,
    });

    /// <summary>The shop of a tool is about to open.</summary>
    public void SendInLevelBoosterWindowEvent(InLevelBoosterType tool) => SendWithPlayerState(EventNames.InlvlBoosterWindow, new()
    {
        [Parameters.InLvlBoosterWindowID] = Parameters.WindowPrefix + GetBoosterID(tool),
    });

    protected override void OnEnabled()
    {
        var session = Match3Manager.Instance;
        session.LevelLoaded += BeginLevel;
        session.OnM3SceneUnloaded += ForgetLevel;
        GameManager.Instance.PostLevelEnded += ReportWin;
    }

    protected override void OnDisabled()
    {
        GameManager.InstanceIfExist?.PostLevelEnded -= ReportWin;
        if (Match3Manager.InstanceIfExist is not { } session)
            return;

        session.LevelLoaded -= BeginLevel;
        session.OnM3SceneUnloaded -= ForgetLevel;
    }

    void BeginLevel(LevelData level)
    {
        isLevelLoaded = true;
        SendLevelStartAnalyticsEvent();
    }

    void ForgetLevel() => isLevelLoaded = false;

    /// <summary>A loss is reported by the screen on which the player gives up.</summary>
    void ReportWin(bool win, bool isInGameReason)
    {
        if (win)
            SendLevelFinishAnalyticsEvent(win: true, LevelFinishReason.Game);
    }

    void SendWithPlayerState(string eventName, Dictionary<string, object> values)
    {
        var level = StatisticsManager.GetLevelNumber();
        values[Parameters.HardCurrent] = Statistics.HardCurrency;
        values[Parameters.AttemptID] = StatisticsManager.GetLevelAttempt(level);
        values[Parameters.LevelNumber] = level;
        values[Parameters.Vitality] = Statistics.CurrentLivesCount;
        values[Parameters.ProjectVersion] = ProjectVersion;
        values[Parameters.ManifestVersion] = ManifestVersion;
        Send(eventName, values);
    }

    void Send(string eventName, Dictionary<string, object> values) => SendEvent(eventName, values, firebase: true, appsflyer: false);

    void LogIfDebugging(string text)
    {
        if (debugEvents)
            CustomDebug.Log($"Analytics event: {text}");
    }

    static string TextOf(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
