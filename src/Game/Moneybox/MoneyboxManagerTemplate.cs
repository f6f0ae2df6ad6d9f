namespace Quenlith;

/// <summary>The size of the moneybox and of the rewards that fill it.</summary>
static class MoneyboxManagerTemplate
{
    internal static void Fill(MoneyboxManager manager)
    {
        manager.moneybox = new Moneybox(capacity: 300, availableToBuyCapacity: 180, shopItemID: "moneybox");
        manager.minValueRange = new ValueRange(8, 14);
        manager.maxValueRange = new ValueRange(14, 24);
    }
}
