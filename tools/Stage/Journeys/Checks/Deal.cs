using Quenlith;

namespace Stage.Journeys;

/// <summary>What a button promises: gems, which are negative for a price, and the goods that come with them.</summary>
/// <param name="Seller">The id of the popup or dialog, each of which sells once.</param>
sealed record Deal(int Gems, IReadOnlyList<ProductEntity> Goods, int Seller = 0)
{
    /// <summary>For how long it makes hearts and start boosters unlimited.</summary>
    internal TimeSpan FreeTime => Goods.OfType<AddInfinityLives>().Aggregate(TimeSpan.Zero, (time, product) => time + product.Duration);

    internal static Deal None { get; } = new(0, []);
}
