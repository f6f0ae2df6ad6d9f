using Engine;
using Engine.Platform;
using Modules.Singletons;
using Quenlith.Services;

namespace Quenlith;

/// <summary>
/// Sells the catalogue through the platform's store: asks for prices, starts purchases and grants what was bought. The store
/// answers on a thread of its own; every answer is moved to the main thread before it is handled.
/// </summary>
public class ShopManager : SingletonComponent<ShopManager>, IInitializable
{
    public const string DefaultPurchaseSource = "shop";

    static readonly Static<Action<ShopItem, bool>?> purchaseSuccessful = new(() => null);
    static readonly Static<Action<ShopItem>?> purchaseFailed = new(() => null);
    static readonly Static<Action?> itemsReceived = new(() => null);

    /// <summary>The catalogue, in the order in which the bank shows it.</summary>
    public List<ShopItem> shopItems = [];

    readonly List<ShopItem> currentPurchaseStoreItems = [];

    /// <summary>Purchases that the store reported before their item's data, as it does with those finished after a crash.</summary>
    readonly List<PurchaseCallbackInfo> earlyPurchases = [];

    Action<bool>? restoreCallback;
    bool activeRestore;

    /// <summary>Raised with the item, and with whether it was restored.</summary>
    public static event Action<ShopItem, bool> OnPurchaseSuccessful
    {
        add => purchaseSuccessful.Value += value;
        remove => purchaseSuccessful.Value -= value;
    }

    public static event Action<ShopItem> OnPurchaseFailed
    {
        add => purchaseFailed.Value += value;
        remove => purchaseFailed.Value -= value;
    }

    /// <summary>Raised when the store has delivered the price of every item.</summary>
    public static event Action OnItemsReceived
    {
        add => itemsReceived.Value += value;
        remove => itemsReceived.Value -= value;
    }

    public static string PrefixInAppPurchaseID => Application.Identifier + ".iap.";

    public IReadOnlyList<ShopItem> ShopItems => shopItems;

    public string[] ShopItemsIDs => field ??= [.. shopItems.Select(item => item.BundleShopItemID)];

    public string[] ConsumableItemsIDs => field ??= [.. shopItems.Where(item => item.IsConsumable).Select(item => item.BundleShopItemID)];

    public bool IsInternetReachable => Network.Reachability != NetworkReachability.NotReachable;

    public bool IsPurchasesInSandbox => QzStoreManager.IsPurchasesInSandbox();

    public bool IsAllItemsReceived { get; private set; }

    public bool IsAllStoreProductsReceived => ShopItemsIDs.All(QzStoreManager.IsAvailableProduct);

    public bool IsEventsSendAvailable => true;

    public static void UpdateItemPrice(ShopItem item) => item.UpdatePrice(QzStoreManager.LocalizedPriceProduct(item.BundleShopItemID));

    public void Initialize()
    {
        QzStoreManager.Initialize();
        StoreItemsRequest();
        QzStoreManager.SetConsumableProducts(ConsumableItemsIDs);
        Application.RequestAdvertisingIdentifier(SetDeveloperPayload);
    }

    public void StoreItemsRequest() => QzStoreManager.RequestProducts(ShopItemsIDs);

    public ShopItem? GetStoreItemByBundleID(string? bundleID) => shopItems.Find(item => item.BundleShopItemID == bundleID);

    /// <summary>An item without store data fails at once; one that is being bought already is not bought twice.</summary>
    public void Purchase(ShopItem item)
    {
        if (!item.IsDataReceived)
        {
            StoreItemsRequest();
            item.PurchaseFailed();
        }
        else if (!currentPurchaseStoreItems.Contains(item))
        {
            currentPurchaseStoreItems.Add(item);
            QzStoreManager.PurchaseProduct(item.BundleShopItemID, "");
        }
    }

    /// <summary>Asks the store for earlier purchases. Of several callers only the last one is called back.</summary>
    public void RestoreStorePurchases(Action<bool>? callback)
    {
        restoreCallback = callback;
        if (activeRestore)
            return;

        activeRestore = true;
        QzStoreManager.RestorePurchases();
    }

    public void NotifyOfPurchaseSuccessful(ShopItem item, PurchaseCallbackInfo purchase)
    {
        item.PurchaseComplete(purchase);
        currentPurchaseStoreItems.Remove(item);
        purchaseSuccessful.Value?.Invoke(item, purchase.transactionState == QzTransactionState.Restored);
    }

    protected override void OnEnabled()
    {
        QzStoreManager.OnReceiveProduct += PostProduct;
        QzStoreManager.OnPurchaseSuccessful += PostPurchase;
        QzStoreManager.OnPurchaseFailed += PostFailure;
        QzStoreManager.OnRestoreComplete += PostRestoreEnd;
    }

    protected override void OnDisabled()
    {
        QzStoreManager.OnReceiveProduct -= PostProduct;
        QzStoreManager.OnPurchaseSuccessful -= PostPurchase;
        QzStoreManager.OnPurchaseFailed -= PostFailure;
        QzStoreManager.OnRestoreComplete -= PostRestoreEnd;
    }

    static void SetDeveloperPayload(string advertisingID) => QzStoreManager.SetPurchaseDeveloperPayload(new Dictionary<string, string>
    {
        [QzStoreManager.DEVELOPER_PAYLOAD_FIELD_AF_ID] = QzAppsflyerManager.QzAppsFlyerGetAppsFlyerUID(),
        [QzStoreManager.DEVELOPER_PAYLOAD_FIELD_AD_ID] = advertisingID,
        [QzStoreManager.DEVELOPER_PAYLOAD_APP_VERSION] = Application.Version,
        [QzStoreManager.DEVELOPER_PAYLOAD_OS_VERSION] = DeviceInfo.OperationSystemVersion,
    });

    void PostProduct(string productID, bool isValid) => MainThread.Post(() => ReceiveProduct(productID, isValid));

    void PostPurchase(PurchaseCallbackInfo purchase) => MainThread.Post(() => CompletePurchase(purchase));

    void PostFailure(string productID, string rewardID) => MainThread.Post(() => FailPurchase(productID));

    void PostRestoreEnd(bool succeeded) => MainThread.Post(() => EndRestore(succeeded));

    void ReceiveProduct(string productID, bool isValid)
    {
        if (isValid)
            foreach (var item in shopItems.Where(item => item.BundleShopItemID == productID && !item.IsDataReceived))
                UpdateItemPrice(item);

        RetryEarlyPurchases();
        IsAllItemsReceived = shopItems.TrueForAll(item => item.IsDataReceived);
        if (IsAllItemsReceived)
            itemsReceived.Value?.Invoke();
    }

    void RetryEarlyPurchases()
    {
        var waiting = earlyPurchases.ToList();
        earlyPurchases.Clear();
        waiting.ForEach(CompletePurchase);
    }

    void CompletePurchase(PurchaseCallbackInfo purchase)
    {
        if (GetStoreItemByBundleID(purchase.productID) is not { } item)
            return;

        if (!item.IsDataReceived)
        {
            earlyPurchases.Add(purchase);
            return;
        }

        if (purchase.transactionState == QzTransactionState.Purchased)
            RecordPayment(item, purchase);
        NotifyOfPurchaseSuccessful(item, purchase);
    }

    void RecordPayment(ShopItem item, PurchaseCallbackInfo purchase)
    {
        var statistics = StatisticsManager.Instance;
        var payerType = statistics.IsPayer ? 1 : 0;
        statistics.IsPayer = !IsPurchasesInSandbox;
        AnalyticsManager.Instance.SendPurchaseEvent(item, purchase, DefaultPurchaseSource, payerType);
    }

    void FailPurchase(string productID)
    {
        foreach (var item in currentPurchaseStoreItems.FindAll(item => item.BundleShopItemID == productID))
        {
            currentPurchaseStoreItems.Remove(item);
            item.PurchaseFailed();
            purchaseFailed.Value?.Invoke(item);
        }
    }

    void EndRestore(bool succeeded)
    {
        var callback = restoreCallback;
        restoreCallback = null;
        activeRestore = false;
        callback?.Invoke(succeeded);
    }
}
