namespace Quenlith.Services;

/// <summary>A completed purchase, as a platform reports it that calls back with one record.</summary>
public readonly record struct QzPurchaseCallbackInfo(string productID, string rewardID, string transactionID, QzTransactionState transactionState);
