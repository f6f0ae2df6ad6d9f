namespace Quenlith;

/// <summary>Grants gems.</summary>
public sealed class ShopCurrencyEntity(int count) : ProductEntity(count)
{
    public override int Gems => Count;

    public override void Apply() => StatisticsManager.Instance.AddHardCurrency(Count);

    public override string GetName() => $"\"gems\" - {Count}";
}
