using Engine;
using Modules.Assets;

namespace Quenlith;

/// <summary>
/// The offers for a player who has run out of moves: each time the next pack of a list, and the last one from then on. It lives
/// in the level's scene, so every level starts with the first offer.
/// </summary>
public class OutOfMovesManager : Component
{
    /// <summary>Holds at least one pack.</summary>
    public ProductPackData outOfMovesData = null!;

    /// <summary>The link through which the list was loaded.</summary>
    public AssetLink? outOfMovesDataAsset;

    int currentBonusesStep;

    public ProductEntities CurrentOutOfMovesBonuses => outOfMovesData.ProductsData[currentBonusesStep];

    /// <summary>Buys the current offer and moves on to the next one, also when the purchase fails.</summary>
    public void ApplyCurrentStepBonuses(Action? successCallback, Action? failureCallback)
    {
        CurrentOutOfMovesBonuses.TryBuyAndApply(successCallback, failureCallback);
        if (currentBonusesStep < outOfMovesData.ProductsData.Count - 1)
            currentBonusesStep++;
    }

    protected override void OnDestroyed() => outOfMovesDataAsset?.Unload();
}
