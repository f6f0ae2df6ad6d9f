namespace Quenlith;

/// <summary>What every buy button of a pack does.</summary>
public static class PackOffer
{
    /// <summary>Buys the pack if the player can pay for it; else opens the bank over what is shown.</summary>
    public static void BuyOrOpenBank(this ProductEntities pack, Action? bought)
    {
        if (StatisticsManager.Instance.IsEnoughCoins(pack))
            pack.TryBuyAndApply(bought, null);
        else
            BankPopup.Open();
    }
}
