namespace Quenlith;

/// <summary>Empties the moneybox into the player's purse, once it holds enough.</summary>
public sealed class MoneyboxShopEntity() : ProductEntity(0)
{
    public override int Gems => MoneyboxManager.MoneyboxValue;

    public override bool IsAvailable => MoneyboxManager.Instance.IsMoneyboxBuyAvailable;

    public override void Apply()
    {
        var gems = Gems;
        if (MoneyboxManager.Instance.Open())
            StatisticsManager.Instance.AddHardCurrency(gems);
    }

    public override string GetName() => "";
}
