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

    internal void Act(BasePopup popup)
    {
        if (!popup.IsAnimating && !TryAccept(popup))
            Decline(popup);
    }

    /// <summary>The store's own dialog, whose first button buys and whose last one cancels.</summary>
    internal void AnswerStore()
    {
        var buttons = Scenes.FindAll<Button>().FindAll(button => button.Owner.FindInParents<ModalDialog>() is not null);
        var buys = traveller.Decides(Mostly);
        if (!buys)
            ledger.AgreeToGems(0);
        traveller.TryPress(buys ? buttons.FirstOrDefault() : buttons.LastOrDefault());
    }

    static int NumberOn(Label label) => int.Parse(label.Text, NumberStyles.AllowThousands, CultureInfo.InvariantCulture);

    bool TryAccept(BasePopup popup) => popup switch
    {
        StartMatch3Popup start => TryChooseBooster() || TryPress(start.startLevelButton, Mostly),
        AddMovesPopup moves => moves.offer.IsActiveSelf && TryBuy(moves.playButton, moves.spendCurrencyLabel, Often),
        InfoLivesPopup lives => Progress.Hearts == 0 ? TryGetHearts(lives) : TryPress(lives.playButton, Often),
        BuyInitialBoostersPopup boosters => TryBuy(boosters.buyButton, boosters.costText, Often),
        InLevelBoostersPopup => traveller.Pick(Scenes.FindAll<BoosterPopupItem>()) is var pack && TryBuy(pack.buyButton, pack.boostersCost, Sometimes),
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

    bool TryBuy(Button button, Label price, float chance)
    {
        if (!traveller.Decides(chance))
            return false;

        ledger.AgreeToGems(-NumberOn(price));
        return traveller.TryPress(button);
    }

    bool TryBuyGems()
    {
        var pack = traveller.Pick(Scenes.FindAll<UiBankItem>().Take(CheapPacks).ToList());
        var isOwned = pack.ownedMark is { IsActiveSelf: true };
        ledger.AgreeToGems(isOwned ? 0 : NumberOn(pack.headLabel));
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
