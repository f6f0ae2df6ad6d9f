namespace Quenlith;

/// <summary>Marks the store item of the moneybox. It grants nothing by itself. Not used by the game.</summary>
public sealed class MoneyboxShopEntity() : ProductEntity(0)
{
    public override void Apply() { }

    public override string GetName() => "";
}
