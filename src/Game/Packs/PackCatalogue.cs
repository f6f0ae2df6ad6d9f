using Engine.Drawing;

namespace Quenlith;

/// <summary>What lives and extra moves cost. A new player has 50 gems.</summary>
public static class PackCatalogue
{
    /// <summary>The resource path of the offers for a player who has run out of moves.</summary>
    public const string OutOfMovesPath = "Packs/OutOfMoves";

    internal static void FillLives(LivesManager manager) => manager.livesPacksData = new ProductPackData(
        Pack("lives_refill", cost: 12, "Interface/heart", new AddLiveProduct(LivesManager.MaxLivesCount)));

    static ProductEntities Pack(string id, int cost, string icon, params ProductEntity[] products) =>
        new() { ProductID = id, Cost = cost, ProductIconSprite = Sprite.Named(icon), Products = products };
}
