/*
 * Fills the two settings components from which the booster manager reads unlock levels and packs.
 * Fill puts them on the manager's own object, where its OnCreated looks them up, so it has to run
 * before that. Each start booster gets one pack, while each tool gets four sizes whose prices are
 * computed from the cost of one.
 */
using Modules.Match3;

namespace Quenlith;

/// <summary>The level at which each booster unlocks, and what its packs cost in gems.</summary>
static class BoosterCatalogue
{
    const int StartBoostersInPack = 3;

    internal static void Fill(BoostersSettingsManager manager)
    {
        var starts = manager.Owner.Add<InitialBoostersSettingsData>();
        // A booster is locked while the level number is below unlockLevel, so this one opens on
        // level 9 itself.
        starts.Add(InitialBoosterType.VerticalOrHorizontalRocket, unlockLevel: 9, cost: 15);
        starts.Add(InitialBoosterType.Bomb, unlockLevel: 16, cost: 20);
        starts.Add(InitialBoosterType.ColorBall, unlockLevel: 25, cost: 28);

        var tools = manager.Owner.Add<InLevelBoosterSettingsData>();
        tools.Add(InLevelBoosterType.Trowel, unlockLevel: 7, costOfOne: 6, largeSale: 40);
        tools.Add(InLevelBoosterType.Hammer, unlockLevel: 13, costOfOne: 9, largeSale: 42);
        tools.Add(InLevelBoosterType.Rollers, unlockLevel: 21, costOfOne: 12, largeSale: 45);
    }

    static void Add(this InitialBoostersSettingsData settings, InitialBoosterType booster, int unlockLevel, int cost)
    {
        settings.InitialBoostersUnlockData[booster] = unlockLevel;
        settings.InitialBoostersPacks[booster] = new ProductEntities
        {
            ProductID = $"{AnalyticsKeys.GetBoosterID(booster)}_{StartBoostersInPack}",
            Cost = cost,
            Products = [new AddInitialBooster(booster, StartBoostersInPack)],
        };
    }

    /// <summary>The sale on each pack's badge is true: it is taken off the price that as many would cost in the smallest packs.</summary>
    static void Add(this InLevelBoosterSettingsData settings, InLevelBoosterType tool, int unlockLevel, int costOfOne, int largeSale)
    {
        settings.InitialBoostersUnlockData[tool] = unlockLevel;
        // The smallest pack has no sale, which makes it the base that the other sales are measured
        // against.
        AddPack(ProductsPacksType.S, count: 3, sale: 0);
        AddPack(ProductsPacksType.M, count: 10, sale: 30);
        AddPack(ProductsPacksType.L, count: 20, largeSale);
        AddPack(ProductsPacksType.XL, count: 40, sale: 48);

        // The division is by whole numbers and comes last, so a fraction of a gem is dropped: 40
        // trowels at 6 with 48 percent off give 240 * 52 / 100 = 124, not 124.8.
        void AddPack(ProductsPacksType size, int count, int sale)
        {
            // The tools share one dictionary for each size, so only the first tool creates it and
            // later ones keep its entries.
            settings.inLevelBoostersPackInfos.TryAdd(size, []);
            settings.InitialBoostersPack(size)[tool] = new ProductEntities
            {
                ProductID = $"{AnalyticsKeys.GetBoosterID(tool)}_{count}",
                Cost = count * costOfOne * (100 - sale) / 100,
                FakeSale = sale,
                ProductIconSprite = BoosterIcons.Of(tool),
                Products = [new AddInLevelBoosterProduct(tool, count)],
            };
        }
    }
}
