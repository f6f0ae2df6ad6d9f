namespace Quenlith.Services;

/// <summary>How the store came to report a purchase.</summary>
public enum QzTransactionState
{
    Failed = 0,
    Purchased = 1,

    /// <summary>A one-time product that the player owned already.</summary>
    RePurchased = 2,
    Restored = 3,
}
