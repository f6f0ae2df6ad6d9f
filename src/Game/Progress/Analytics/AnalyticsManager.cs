using System.Globalization;
using Modules.Logging;
using Modules.Match3;
using Modules.Saving;
using Modules.Singletons;
using Quenlith.Services;
using static Quenlith.AnalyticsKeys;

namespace Quenlith;

/// <summary>Sends events to the platform's services that count them.</summary>
public class AnalyticsManager : SingletonComponent<AnalyticsManager>, IInitializable
{
    const string ManifestVersion = "0";

    /// <summary>Writes every event to the debug log as well.</summary>
    public bool debugEvents;

    /// <summary>The levels whose win is also reported to the attribution service.</summary>
    public List<int> appsflyerLevelsToLog = [];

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
        Note($"{eventName}\n==PAYLOAD==\n{string.Join("\n", payload)}\n");
    }

    public void SendEvent(string eventName, bool firebase, bool appsflyer)
    {
        if (firebase)
            QzFirebaseManager.LogEvent(eventName);
        if (appsflyer)
            QzAppsflyerManager.LogEvent(eventName);
        Note(eventName);
    }

    public void SendEvent(string eventName, int value, bool firebase, bool appsflyer)
    {
        if (firebase)
            QzFirebaseManager.LogEvent(eventName, value);
        if (appsflyer)
            QzAppsflyerManager.LogEvent(eventName, TextOf(value));
        Note($"{eventName}: {TextOf(value)}");
    }

    public void SetUserProperty(string propertyName, string propertyValue) => QzFirebaseManager.SetUserProperty(propertyName, propertyValue);

    public void SetScreenName(string screenName, string screenClass) => QzFirebaseManager.SetScreenName(screenName, screenClass);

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

    void Note(string text)
    {
        if (debugEvents)
            CustomDebug.Log($"Analytics event: {text}");
    }

    static string TextOf(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
