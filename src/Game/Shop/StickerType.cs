namespace Quenlith;

/// <summary>The badge that the bank shows on a store item.</summary>
public enum StickerType
{
    None = 0,
    Popular = 1,
    BestPrice = 2,
    OneTimePurchase = 3,
    Hit = 4,
}
