using Quenlith;

namespace Stage.Journeys;

/// <summary>What a button promises: gems, which are negative for a price, and the goods that come with them.</summary>
/// <param name="Seller">The id of the popup or dialog, each of which sells once.</param>
sealed record Deal(int Gems, IReadOnlyList<ProductEntity> Goods, int Seller = 0)
{
    internal static Deal None { get; } = new(0, []);
}
