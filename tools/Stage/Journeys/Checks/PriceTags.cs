using System.Globalization;
using Engine;
using Engine.Interface;
using Engine.Text;
using Engine.Touch;
using Modules.Story;
using Quenlith;
using Quenlith.Match3;
using Quenlith.Story;
using Stage.Reading;

namespace Stage.Journeys;

/// <summary>Reads from the screen what a button would take and give.</summary>
static class PriceTags
{
    /// <summary>The deal of a button that sells for gems, or null.</summary>
    internal static Deal? ReadGemDeal(Button button) => button.Owner.FindInParents<BasePopup>() switch
    {
        AddMovesPopup popup when button == popup.playButton => Sale(popup, popup.spendCurrencyLabel, []),
        InfoLivesPopup popup when button == popup.buyLivesButton => Sale(popup, popup.currentPackCost, LivesManager.Instance.CurrentLivesPack!.Products),
        BuyInitialBoostersPopup popup when button == popup.buyButton => Sale(popup, popup.costText, GoodsOf(popup)),
        InLevelBoostersPopup popup when button.Owner.FindInParents<BoosterPopupItem>() is { } pack && button == pack.buyButton =>
            Sale(popup, pack.boostersCost, pack.CurrentPack.Products),
        _ => null,
    };

    /// <summary>The gems and tools of the bank's pack whose button this is, or null.</summary>
    internal static Deal? ReadBankPack(Button button)
    {
        if (button.Owner.FindInParents<UiBankItem>() is not { } pack || button != pack.buyButton)
            return null;

        var item = ShopManager.Instance.shopItems.Find(item => item.ShopItemID == pack.Owner.Name)!;
        return new Deal(GemsOn(pack, item), [.. item.Products]);
    }

    /// <summary>The stars of an answer or an outfit, or null for any other control.</summary>
    internal static int? ReadStars(IPressReceiver control) => StoryGameScreen.Active is not { } screen ? null : control switch
    {
        AnswerButton answer when screen.AnswerPanel.OptionButtons.Contains(answer) => StarsOf(answer),
        Button button when button == screen.Wardrobe.chooseButton && StoryFinger.State.HasWardrobe =>
            Outfits.PriceOf(StoryFinger.State.wardrobeSettings!, Scenes.FindAll<WardrobeSkinPartButtons>()),
        _ => null,
    };

    /// <summary>The index of an answer among those of its question; null for any other control.</summary>
    internal static int? ReadAnswerIndex(IPressReceiver control) =>
        control is AnswerButton answer && StoryGameScreen.Active is { } screen ? screen.AnswerPanel.optionButtons.IndexOf(answer) : null;

    internal static int StarsOf(AnswerButton answer) => answer.WasChosen ? 0 : answer.Price;

    static Deal Sale(BasePopup popup, Label price, IReadOnlyList<ProductEntity> goods) => new(-NumberOn(price), goods, popup.Id);

    /// <summary>The moneybox's own popup shows its gems as "54 / 80".</summary>
    static int GemsOn(UiBankItem pack, ShopItem item) => pack.Owner.FindInParents<MoneyboxPopup>() is { } moneybox
        ? int.Parse(moneybox.valueLabel.Text.Split(' ')[0], CultureInfo.InvariantCulture)
        : item.FreeTime > TimeSpan.Zero ? 0 : NumberOn(pack.headLabel);

    static int NumberOn(Label label) => int.Parse(label.Text.TrimStart('×'), NumberStyles.AllowThousands, CultureInfo.InvariantCulture);

    static IReadOnlyList<ProductEntity> GoodsOf(BuyInitialBoostersPopup popup) =>
    [
        .. from type in BoostersSettingsManager.InitialBoosterTypes
           where popup.nameLabel.Term!.Contains($".{type}.")
           select new AddInitialBooster(type, NumberOn(popup.countText)),
    ];
}
