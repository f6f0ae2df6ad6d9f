/*
 * Sells the products of StoreCatalogue without payment. The game first registers its callbacks,
 * then requests products; Deliver makes those found known, and only they can be described or
 * bought. A purchase goes from AskToPurchase through the dialog to Complete or Fail, and Restore
 * reports the stored products again. Results are posted to PlatformThread, while queries are
 * answered directly from what has been delivered.
 */
using System.Collections.Concurrent;
using Engine.Localization;
using Engine.Platform;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>
/// The platform's side of <see cref="QzStoreManager"/>: a store that takes no money. Every purchase gets exactly one callback, on the
/// store's own thread, and purchased one-time products are kept in a file.
/// </summary>
sealed class LocalStore : IPlatformClass
{
    readonly UserFile ownedFile = new("store-owned.json");

    /// <summary>The products that were requested. As in a real store, nothing is known of the others.</summary>
    readonly ConcurrentDictionary<string, StoreCatalogue.Product> delivered = [];

    /// <summary>
    /// Null until QzStoreManagerRegisterCallbacks, which therefore has to come before any call that
    /// reports a result.
    /// </summary>
    Callbacks callbacks = null!;
    /// <summary>
    /// Has to be set before a purchase: Complete stores any product that is not listed here as
    /// owned for good.
    /// </summary>
    string[] consumables = [];

    StoreCatalogue Catalogue => field ??= StoreCatalogue.Load();

    static bool IsOnline => Network.Reachability != NetworkReachability.NotReachable;

    public object? Call(string methodName, object?[] args) => (methodName, args) switch
    {
        ("QzStoreManagerIsAvailableProduct", [string id]) => delivered.ContainsKey(id),
        ("QzStoreManagerLocalizedPriceProduct", [string id]) => Describe(id, PriceOf),
        ("QzStoreManagerRealPriceProduct", [string id]) => Describe(id, product => product.PriceText),
        ("QzStoreManagerPriceCurrencyCodeProduct", [string id]) => Describe(id, _ => Catalogue.currency),
        ("QzStoreManagerLocalizedTitleProduct", [string id]) => Describe(id, product => product.title),
        ("QzStoreManagerLocalizedDescriptionProduct", [string id]) => Describe(id, product => product.description),
        ("QzStoreManagerCanMakePurchase", []) => IsOnline,
        _ => Run(methodName, args),
    };

    object? Run(string methodName, object?[] args)
    {
        switch (methodName, args)
        {
            // The fifth callback is accepted but not kept, as nothing here would call it.
            case ("QzStoreManagerRegisterCallbacks",
                [IPexanorCallback received, IPexanorCallback succeeded, IPexanorCallback failed, IPexanorCallback restored, IPexanorCallback]):
                callbacks = new Callbacks(received, succeeded, failed, restored);
                break;
            case ("QzStoreManagerRequestProducts", [string[] ids]):
                // Delivering on PlatformThread while the game may be asking for prices is why
                // delivered is a concurrent dictionary.
                PlatformThread.Post(() => Array.ForEach(ids, Deliver));
                break;
            case ("QzStoreManagerSetConsumableProducts", [string[] ids]):
                consumables = ids;
                break;
            case ("QzStoreManagerSetDeveloperPayload", [string]):
                break;
            case ("QzStoreManagerPurchaseProduct", [string id]):
                AskToPurchase(id);
                break;
            case ("QzStoreManagerRestorePurchases", []):
                Restore();
                break;
            default:
                throw new MissingMethodException(nameof(QzStoreManager), methodName);
        }

        return null;
    }

    /// <summary>
    /// A product that was not delivered is described by an empty string, so the game can ask for a
    /// price before the products have arrived.
    /// </summary>
    string Describe(string id, Func<StoreCatalogue.Product, string> read) => delivered.TryGetValue(id, out var product) ? read(product) : "";

    string PriceOf(StoreCatalogue.Product product) => Catalogue.symbol + product.PriceText;

    void Deliver(string id)
    {
        var product = Catalogue.Find(id);
        if (product is not null)
            delivered[id] = product;
        // Unknown ids are reported too, with false, so each requested id gets an answer.
        callbacks.ProductReceived.OnCallback(id, product is not null);
    }

    void AskToPurchase(string id)
    {
        // Fails without a dialog, since there is no title or price to show for a product that was
        // not delivered.
        if (!delivered.TryGetValue(id, out var product))
        {
            Fail(id);
            return;
        }

        var message = $"{product.title}, {PriceOf(product)}\n{product.description}\n\n{Texts.Find("platform.store.body")}";
        Dialog.Confirm(Texts.Find("platform.store.title")!, message, Texts.Find("platform.store.buy")!, isConfirmed =>
        {
            // The network is checked after the answer, because it may have gone while the dialog
            // was open.
            if (isConfirmed && IsOnline)
                Complete(id);
            else
                Fail(id);
        });
    }

    void Complete(string id)
    {
        var owned = ownedFile.Read<List<string>>();
        var isOwned = owned.Contains(id);
        // Only a first purchase of a one-time product is written. Buying it again yields
        // RePurchased and leaves the file alone, while a consumable is not stored and so yields
        // Purchased each time.
        if (!isOwned && !consumables.Contains(id))
            ownedFile.Write<List<string>>([.. owned, id]);
        Succeed(id, isOwned ? QzTransactionState.RePurchased : QzTransactionState.Purchased);
    }

    void Restore()
    {
        var isOnline = IsOnline;
        // Offline, no product is reported and only the completion follows, with false.
        if (isOnline)
            ownedFile.Read<List<string>>().ForEach(id => Succeed(id, QzTransactionState.Restored));
        // Posted after the restored products, so that the completion closes the series. It also
        // comes when nothing is owned.
        PlatformThread.Post(() => callbacks.RestoreComplete.OnCallback(isOnline));
    }

    void Succeed(string id, QzTransactionState state) => PlatformThread.Post(() => callbacks.PurchaseSucceeded.OnCallback(id, "", (int)state, 0));

    void Fail(string id) => PlatformThread.Post(() => callbacks.PurchaseFailed.OnCallback(id, ""));

    sealed record Callbacks(
        IPexanorCallback ProductReceived, IPexanorCallback PurchaseSucceeded, IPexanorCallback PurchaseFailed, IPexanorCallback RestoreComplete);
}
