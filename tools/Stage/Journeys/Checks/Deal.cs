using Quenlith;

namespace Stage.Journeys;

/// <summary>What a button promises: gems, which are negative for a price, and the goods that come with them.</summary>
sealed record Deal(int Gems, IReadOnlyList<ProductEntity> Goods)
{
    internal static Deal None { get; } = new(0, []);
}
