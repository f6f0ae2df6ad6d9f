using Engine.Drawing;
using Modules.Match3;

namespace Quenlith;

/// <summary>What the bank sells. Each item needs an entry of the same id in the store's catalogue, content/platform/store.json.</summary>
static class ShopCatalogue
{
    const float HourInSeconds = 3600;

    internal static void Fill(ShopManager manager) => manager.shopItems =
    [
        new("starter_kit", priceTier: 2, Gems(120),
            Tools(InLevelBoosterType.Trowel, 2), Tools(InLevelBoosterType.Hammer, 2), Tools(InLevelBoosterType.Rollers, 2))
        {
            IsConsumable = false,
            IsBundle = true,
            ProductIcon = Sprite.Named("Shop/hatbox"),
            Sticker = StickerType.OneTimePurchase,
        },
        new("play_hour", priceTier: 3, new AddInfinityLives(HourInSeconds),
            FreeHour(InitialBoosterType.VerticalOrHorizontalRocket), FreeHour(InitialBoosterType.Bomb), FreeHour(InitialBoosterType.ColorBall))
        {
            IsBundle = true,
            ProductIcon = Sprite.Named("Shop/hourglass"),
        },
        new(MoneyboxManagerTemplate.ShopItemID, priceTier: 2, new MoneyboxShopEntity()) { ProductIcon = Sprite.Named("Shop/moneybox") },
        new("gems_handful", priceTier: 1, Gems(50)) { ProductIcon = Sprite.Named("Shop/cushion") },
        new("gems_teacup", priceTier: 5, Gems(250), Gems(25)) { ProductIcon = Sprite.Named("Shop/teacup"), Sticker = StickerType.Popular },
        new("gems_pouch", priceTier: 10, Gems(600)) { ProductIcon = Sprite.Named("Shop/pouch") },
        new("gems_basket", priceTier: 20, Gems(1300)) { ProductIcon = Sprite.Named("Shop/basket"), Sticker = StickerType.Hit },
        new("gems_chest", priceTier: 40, Gems(3000)) { ProductIcon = Sprite.Named("Shop/chest"), Sticker = StickerType.BestPrice },
    ];

    static ShopCurrencyEntity Gems(int count) => new(count);

    static AddInfinityInitialBooster FreeHour(InitialBoosterType booster) => new(booster, HourInSeconds);

    static AddInLevelBoosterProduct Tools(InLevelBoosterType tool, int count) => new(tool, count);
}
