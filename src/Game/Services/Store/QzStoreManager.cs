/*
 * Wraps the store's platform methods in static calls and turns the platform's callbacks into
 * events. Operations go through Call, Query or FixedAnswer, which run Initialize first, so the
 * callbacks are registered before the store is asked for anything. Answers come back either
 * directly, from Query, or later through the events. The subscriber lists and the initialised flag
 * share one State object. Subscribing does not initialise the store, so listeners can be added
 * before the first operation and then miss no callback.
 */
using Engine;
using Modules.Json;
using Modules.Networking;

namespace Quenlith.Services;

/// <summary>The platform's in-app store. Every operation initialises it first. Its events are raised on the store's thread.</summary>
public abstract class QzStoreManager : QzAndroidJavaSingletone<QzStoreManager>
{
    /// <summary>
    /// This class does not add these keys itself. SetPurchaseDeveloperPayload sends just the
    /// entries that its caller put in the dictionary.
    /// </summary>
    public const string DEVELOPER_PAYLOAD_FIELD_AF_ID = "appsflyer_id";
    public const string DEVELOPER_PAYLOAD_FIELD_AD_ID = "advertising_id";
    public const string DEVELOPER_PAYLOAD_OS_VERSION = "os_version";
    public const string DEVELOPER_PAYLOAD_APP_VERSION = "app_version";

    const string METHOD_REGISTER_CALLBACKS = "QzStoreManagerRegisterCallbacks";
    const string METHOD_REQUEST_PRODUCTS = "QzStoreManagerRequestProducts";
    const string METHOD_SET_CONSUMABLE_PRODUCTS = "QzStoreManagerSetConsumableProducts";
    const string METHOD_PURCHASE_PRODUCT = "QzStoreManagerPurchaseProduct";
    const string METHOD_IS_AVAILABLE_PRODUCT = "QzStoreManagerIsAvailableProduct";
    const string METHOD_LOCALIZED_PRICE_PRODUCT = "QzStoreManagerLocalizedPriceProduct";
    const string METHOD_PRICE_CURRENCY_CODE_PRODUCT = "QzStoreManagerPriceCurrencyCodeProduct";
    const string METHOD_LOCALIZED_TITLE_PRODUCT = "QzStoreManagerLocalizedTitleProduct";
    const string METHOD_LOCALIZED_DESCRIPTION_PRODUCT = "QzStoreManagerLocalizedDescriptionProduct";
    const string METHOD_REAL_PRICE_PRODUCT = "QzStoreManagerRealPriceProduct";
    const string METHOD_RESTORE_PURCHASES = "QzStoreManagerRestorePurchases";
    const string METHOD_CAN_MAKE_PURCHASE = "QzStoreManagerCanMakePurchase";
    const string METHOD_SET_DEVELOPER_PAYLOAD = "QzStoreManagerSetDeveloperPayload";

    static readonly Static<State> state = new(() => new State());

    /// <summary>Raised with a requested product, and with whether the store knows it.</summary>
    public static event Action<string, bool> OnReceiveProduct
    {
        add => state.Value.productReceived.Add(value);
        remove => state.Value.productReceived.Remove(value);
    }

    public static event Action<PurchaseCallbackInfo> OnPurchaseSuccessful
    {
        add => state.Value.purchaseSuccessful.Add(value);
        remove => state.Value.purchaseSuccessful.Remove(value);
    }

    /// <summary>Raised with the product and the reward identifier, also when the player cancels.</summary>
    public static event Action<string, string> OnPurchaseFailed
    {
        add => state.Value.purchaseFailed.Add(value);
        remove => state.Value.purchaseFailed.Remove(value);
    }

    public static event Action<bool> OnRestoreComplete
    {
        add => state.Value.restoreComplete.Add(value);
        remove => state.Value.restoreComplete.Remove(value);
    }

    /// <summary>
    /// Subscribe before the first operation, because the platform can call back as soon as
    /// Initialize has registered the callback.
    /// </summary>
    public static event Action<bool> OnHistoryLoaded
    {
        add => state.Value.historyLoaded.Add(value);
        remove => state.Value.historyLoaded.Remove(value);
    }

    public static void Initialize()
    {
        // Later operations stop here, so the callbacks are not registered again and events are not
        // doubled.
        if (state.Value.isInitialized)
            return;

        // The callbacks are passed by position, so their order is part of the contract with the
        // platform's method. Swapping the last two would still compile, as both take one bool, but
        // would raise the wrong events.
        CallStatic(METHOD_REGISTER_CALLBACKS, Proxy(ReceiveProduct), Proxy(PurchaseSuccessfulAndroid), Proxy(PurchaseFailed),
            Proxy(RestoreComplete), Proxy(HistoryLoaded));
        // Set only after the call has returned. If registration throws, the flag stays false and
        // the next operation tries again.
        state.Value.isInitialized = true;
    }

    /// <summary>Asks for the products' data now, or as soon as the network can be reached.</summary>
    public static void RequestProducts(string[] productIDs)
    {
        // Needed here although Call does it too: without a network Call is put off, and the
        // callbacks would stay unregistered until then.
        Initialize();
        var network = ReachabilityHandler.Instance;
        if (network.NetworkStatus == NetworkStatus.NotReachable)
            network.NetworkReachabilityStatusChanged += RequestWhenReachable;
        else
            Call(METHOD_REQUEST_PRODUCTS, [productIDs]);

        void RequestWhenReachable(NetworkStatus status)
        {
            // Still offline, so the handler stays subscribed and waits for the next change.
            if (status == NetworkStatus.NotReachable)
                return;

            // Unsubscribes before sending, so a later change, such as from Wi-Fi to mobile data,
            // does not send the request again.
            network.NetworkReachabilityStatusChanged -= RequestWhenReachable;
            Call(METHOD_REQUEST_PRODUCTS, [productIDs]);
        }
    }

    public static void SetConsumableProducts(string[] productIDs) => Call(METHOD_SET_CONSUMABLE_PRODUCTS, [productIDs]);

    /// <summary>
    /// The platform receives the whole dictionary as one JSON string, not as separate arguments.
    /// </summary>
    public static void SetPurchaseDeveloperPayload(Dictionary<string, string> payload) =>
        Call(METHOD_SET_DEVELOPER_PAYLOAD, [JSONSerializer.Serialize(payload)]);

    /// <summary>The result comes through one of the two purchase events. This platform takes no reward identifier.</summary>
    public static void PurchaseProduct(string productID, string rewardID) => Call(METHOD_PURCHASE_PRODUCT, [productID]);

    public static void RestorePurchases() => Call(METHOD_RESTORE_PURCHASES, []);

    public static bool CanMakePurchase() => Query<bool>(METHOD_CAN_MAKE_PURCHASE);

    public static bool IsAvailableProduct(string productID) => Query<bool>(METHOD_IS_AVAILABLE_PRODUCT, productID);

    /// <summary>
    /// This and the other text queries can return null, so callers need a fallback before they
    /// display the result.
    /// </summary>
    public static string? LocalizedPriceProduct(string productID) => Query<string?>(METHOD_LOCALIZED_PRICE_PRODUCT, productID);

    public static string? PriceCurrencyCodeProduct(string productID) => Query<string?>(METHOD_PRICE_CURRENCY_CODE_PRODUCT, productID);

    public static string? LocalizedTitleProduct(string productID) => Query<string?>(METHOD_LOCALIZED_TITLE_PRODUCT, productID);

    public static string? LocalizedDescriptionProduct(string productID) => Query<string?>(METHOD_LOCALIZED_DESCRIPTION_PRODUCT, productID);

    public static string? RealPriceProduct(string productID) => Query<string?>(METHOD_REAL_PRICE_PRODUCT, productID);

    public static string CountryCodeProduct(string productID) => FixedAnswer("");

    public static bool IsPurchaseHistorySupported() => FixedAnswer(true);

    public static bool IsPurchasesInSandbox() => FixedAnswer(false);

    /// <summary>The entry for platforms that report a purchase as one record.</summary>
    public static void PurchaseSuccessful(QzPurchaseCallbackInfo nativePurchaseInfo) => NotifyPurchaseSuccessful(new PurchaseCallbackInfo(
        nativePurchaseInfo.productID, nativePurchaseInfo.rewardID, nativePurchaseInfo.transactionID, nativePurchaseInfo.transactionState));

    /// <summary>
    /// Handlers is null without subscribers, hence the conditional call. Delegates are immutable,
    /// so a listener that unsubscribes during a raise affects only the next one.
    /// </summary>
    static void ReceiveProduct(string productID, bool isValidProduct) => state.Value.productReceived.Handlers?.Invoke(productID, isValidProduct);

    /// <summary>
    /// This callback brings no transaction ID, and its last number is not passed on. The state is
    /// cast unchecked, so the platform's numbers have to match QzTransactionState: 3 becomes
    /// Restored.
    /// </summary>
    static void PurchaseSuccessfulAndroid(string productID, string rewardID, int transactionState, int value) =>
        NotifyPurchaseSuccessful(new PurchaseCallbackInfo(productID, rewardID, "", (QzTransactionState)transactionState));

    /// <summary>
    /// Both ways of reporting a purchase meet here, so listeners handle one record type whichever
    /// the platform used.
    /// </summary>
    static void NotifyPurchaseSuccessful(PurchaseCallbackInfo purchaseInfo) => state.Value.purchaseSuccessful.Handlers?.Invoke(purchaseInfo);

    /// <summary>
    /// The reward identifier is the one the platform sends back, not the one given to
    /// PurchaseProduct, which does not forward it.
    /// </summary>
    static void PurchaseFailed(string productID, string rewardID) => state.Value.purchaseFailed.Handlers?.Invoke(productID, rewardID);

    static void RestoreComplete(bool isSuccessful) => state.Value.restoreComplete.Handlers?.Invoke(isSuccessful);

    static void HistoryLoaded(bool isSuccessful) => state.Value.historyLoaded.Handlers?.Invoke(isSuccessful);

    /// <summary>
    /// Takes the argument list as an array and not as params, so that callers have to wrap an array
    /// argument explicitly.
    /// </summary>
    static void Call(string methodName, object?[] args)
    {
        Initialize();
        CallStatic(methodName, args);
    }

    static T Query<T>(string methodName, params object?[] args)
    {
        Initialize();
        return CallStatic<T>(methodName, args);
    }

    /// <summary>
    /// The answer is constant, but the call still has the side effect of registering the callbacks,
    /// like any other operation.
    /// </summary>
    static T FixedAnswer<T>(T answer)
    {
        Initialize();
        return answer;
    }

    sealed class State
    {
        internal readonly Subscribers<Action<string, bool>> productReceived = new();
        internal readonly Subscribers<Action<PurchaseCallbackInfo>> purchaseSuccessful = new();
        internal readonly Subscribers<Action<string, string>> purchaseFailed = new();
        internal readonly Subscribers<Action<bool>> restoreComplete = new();
        internal readonly Subscribers<Action<bool>> historyLoaded = new();
        internal bool isInitialized;
    }
}
