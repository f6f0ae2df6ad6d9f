namespace Quenlith.Services;

/// <summary>A completed purchase, as the listeners of <see cref="QzStoreManager"/> receive it.</summary>
public readonly record struct PurchaseCallbackInfo(string productID, string rewardID, string transactionID, QzTransactionState transactionState);
