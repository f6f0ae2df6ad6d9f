using System.Globalization;
using Engine;
using Engine.Interface;
using Engine.Platform;
using Engine.Text;
using Engine.Touch;
using Quenlith;
using Quenlith.Match3;
using Quenlith.Story;

namespace Stage.Journeys;

/// <summary>In a popup: mostly takes what it offers, sometimes declines. Gems that she lacks she gets from the bank.</summary>
sealed class PopupPlayer(Traveller traveller, Ledger ledger)
{
    const float Mostly = 0.9f;
    const float Often = 0.6f;
    const float Sometimes = 0.3f;
    const float Seldom = 0.05f;

    /// <summary>With so many gems she only looks around in the bank.</summary>
    const int PlentyOfGems = 60;

    /// <summary>The dearer packs would last for the whole journey.</summary>
    const int CheapPacks = 3;

    /// <summary>The bank's pack that the store's dialog asks about.</summary>
    Deal offeredPack = Deal.None;

    internal void Act(BasePopup popup)
    {
        if (!popup.IsAnimating && !TryAccept(popup))
            Decline(popup);
    }

    /// <summary>The store's own dialog, whose first button buys and whose last one cancels.</summary>
    internal void AnswerStore()
    {
        var buttons = Scenes.FindAll<Button>().FindAll(button => button.Owner.FindInParents<ModalDialog>() is not null);
        if (buttons is not [var buy, .., var cancel])
            return;

        buy.Clicked -= AwaitPack;
        buy.Clicked += AwaitPack;
        traveller.TryPress(traveller.Decides(Mostly) ? buy : cancel);
    }

    static int NumberOn(Label label) => int.Parse(label.Text.TrimStart('×'), NumberStyles.AllowThousands, CultureInfo.InvariantCulture);

    static IReadOnlyList<ProductEntity> GoodsOf(BuyInitialBoostersPopup popup) =>
    [
        .. from type in BoostersSettingsManager.InitialBoosterTypes
           where popup.nameLabel.Term!.Contains($".{type}.")
           select new AddInitialBooster(type, NumberOn(popup.countText)),
    ];

    void AwaitPack() => ledger.AwaitDelivery(offeredPack);

    bool TryAccept(BasePopup popup) => popup switch
    {
        StartMatch3Popup start => TryChooseBooster() || TryPress(start.startLevelButton, Mostly),
        AddMovesPopup moves => moves.offer.IsActiveSelf && TryBuy(moves.playButton, moves.spendCurrencyLabel, Often),
        InfoLivesPopup lives => Progress.Hearts == 0 ? TryGetHearts(lives) : TryPress(lives.playButton, Often),
        BuyInitialBoostersPopup boosters => TryBuy(boosters.buyButton, boosters.costText, Often, GoodsOf(boosters)),
        InLevelBoostersPopup => TryBuyTools(traveller.Pick(Scenes.FindAll<BoosterPopupItem>())),
        BankPopup => Progress.Gems < PlentyOfGems && TryBuyGems(),
        StartStoryPopup story => TryPress(story.replayButton, Seldom) || TryPress(story.PlayButton, Mostly),
        EndStoryPopup end => TryPress(end.nextEpisodeButton, Often),
        EnoughStarsPopup stars => TryPress(stars.playButton, Often),
        SettingsPopup settings => TryPress(traveller.Pick([settings.quitButton, settings.aboutButton, settings.textSizeButton]), Sometimes),
        QuestionPopup question => TryPress(question.yesButton, Often),
        _ => false,
    };

    void Decline(BasePopup popup)
    {
        if (traveller.Decides(Sometimes) || !traveller.TryPress(popup.closeButton))
            traveller.PressBackKey();
    }

    bool TryPress(Button? button, float chance) => traveller.Decides(chance) && traveller.TryPress(button);

    bool TryChooseBooster() => Scenes.FindAll<BoosterItem>() is { Count: > 0 } slots && TryPress(traveller.Pick(slots).Button, Sometimes);

    bool TryBuyTools(BoosterPopupItem pack) => TryBuy(pack.buyButton, pack.boostersCost, Sometimes, pack.CurrentPack.Products);

    bool TryBuy(Button button, Label price, float chance, IReadOnlyList<ProductEntity>? goods = null)
    {
        if (!traveller.Decides(chance))
            return false;

        ledger.AgreeTo(new Deal(-NumberOn(price), goods ?? []));
        return traveller.TryPress(button);
    }

    bool TryBuyGems()
    {
        var pack = traveller.Pick(Scenes.FindAll<UiBankItem>().Take(CheapPacks).ToList());
        var isOwned = pack.ownedMark is { IsActiveSelf: true };
        var item = ShopManager.Instance.shopItems.Find(item => item.ShopItemID == pack.Owner.Name)!;
        offeredPack = isOwned ? Deal.None : new Deal(NumberOn(pack.headLabel), [.. item.Products]);
        return traveller.TryPress(pack.buyButton);
    }

    /// <summary>Buys them, or waits for as long as the popup says.</summary>
    bool TryGetHearts(InfoLivesPopup popup)
    {
        if (TryBuy(popup.buyLivesButton, popup.currentPackCost, Sometimes))
            return true;

        var wait = LivesManager.Instance.NextLifeRecoveryTimeLeft;
        traveller.Note($"wait {wait} for a heart");
        Clock.Advance(wait);
        return true;
    }
}
