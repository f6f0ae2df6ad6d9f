using Engine;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith;

/// <summary>What lives and extra moves cost. A new player has 50 gems.</summary>
public static class PackCatalogue
{
    /// <summary>The resource path of the offers for a player who has run out of moves.</summary>
    public const string OutOfMovesPath = "Packs/OutOfMoves";

    internal static void FillLives(LivesManager manager) => manager.livesPacksData = new ProductPackData(
        Pack("lives_refill", cost: 12, "Interface/heart", new AddLiveProduct(LivesManager.MaxLivesCount)));

    [ResourceBuilder(OutOfMovesPath)]
    internal static ProductPackData BuildOutOfMoves() => new(
        Pack("moves_1", cost: 9, "Interface/movesDisc", new AddMovesBonus(5)),
        Pack("moves_2", cost: 14, "Interface/movesDisc", new AddMovesBonus(5), new SpawnBoosterOnBoard(InitialBoosterType.Bomb, 1)),
        Pack("moves_3", cost: 19, "Interface/movesDisc", new AddMovesBonus(5),
            new SpawnHardBoosterOnBoard(HardInitialBoosterType.VerticalOrHorizontalRocketAndColorBall, 1)));

    static ProductEntities Pack(string id, int cost, string icon, params ProductEntity[] products) =>
        new() { ProductID = id, Cost = cost, ProductIconSprite = Sprite.Named(icon), Products = products };
}
