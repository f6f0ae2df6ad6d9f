namespace Quenlith;

/// <summary>What a pack is paid with.</summary>
public enum ProductCurrencyType
{
    None = 0,

    /// <summary>Gems.</summary>
    Hard = 1,

    /// <summary>Stars.</summary>
    Soft = 2,
}
