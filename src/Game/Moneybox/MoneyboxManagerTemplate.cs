namespace Quenlith;

/// <summary>
/// The size of the moneybox and of the rewards that fill it: it can be emptied after about eight wins, and then pays for a handful of
/// extra moves.
/// </summary>
static class MoneyboxManagerTemplate
{
    internal const string ShopItemID = "moneybox";

    internal static void Fill(MoneyboxManager manager)
    {
        manager.openLevel = 6;
        manager.moneybox = new Moneybox(capacity: 80, availableToBuyCapacity: 50, ShopItemID);
        manager.minValueRange = new ValueRange(2, 5);
        manager.maxValueRange = new ValueRange(5, 9);
    }
}
