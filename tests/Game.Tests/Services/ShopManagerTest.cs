using Quenlith.Services;

namespace Quenlith.Tests.Services;

/// <summary>The shop with a store that says only what the test makes it say.</summary>
public class ShopManagerTest : StartedGameTest
{
    public ShopManagerTest() => Pass(StartTime);

    static ShopItem Item => ShopManager.Instance.shopItems.Find(item => item.ShopItemID == "gems_handful")!;

    [Fact]
    public void APurchaseThatArrivesBeforeTheCatalogueIsGrantedOnceWhenThatComes()
    {
        var callbacks = platform.CallsOf("QzStoreManagerRegisterCallbacks").Single().Cast<IPexanorCallback>().ToList();
        callbacks[1].OnCallback(Item.BundleShopItemID, "", (int)QzTransactionState.Purchased, 0);
        callbacks[1].OnCallback("unknown", "", (int)QzTransactionState.Purchased, 0);
        Pass(1);
        Assert.Equal(50, StatisticsManager.Instance.HardCurrency);

        platform.answers["QzStoreManagerLocalizedPriceProduct"] = "0,99 €";
        callbacks[0].OnCallback(Item.BundleShopItemID, true);
        callbacks[0].OnCallback(Item.BundleShopItemID, true);
        Pass(1);
        Assert.Equal(50 + Item.GemsCount, StatisticsManager.Instance.HardCurrency);
    }

    [Fact]
    public void AnItemWithoutStoreDataShowsItsTierAndFailsWithoutLeavingTheCellWaiting()
    {
        BankPopup.Open();
        Pass(1);
        var cell = ((BankPopup)Ui.ActivePopups[^1]).cellsGrid.Transform.FindChild(Item.ShopItemID)!.Get<UiBankItem>();
        Tap(cell.buyButton);

        Assert.IsType<BankPurchaseFailPopup>(Ui.ActivePopups[^1]);
        Assert.Equal(("$0.99", true, false), (cell.price.Text, cell.price.IsActive, cell.buttonWaiter!.IsActive));
        Assert.Equal(2, platform.CallsOf("QzStoreManagerRequestProducts").Count);
        Assert.True(Ui.IsEnableInput);
    }
}
