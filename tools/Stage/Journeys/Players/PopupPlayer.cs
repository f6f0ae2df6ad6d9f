using Engine;
using Engine.Interface;
using Engine.Platform;
using Quenlith;
using Quenlith.Match3;
using Quenlith.Story;

namespace Stage.Journeys;

/// <summary>In a popup: mostly takes what it offers, sometimes declines. Gems that she lacks she gets from the bank.</summary>
sealed class PopupPlayer(Traveller traveller)
{
    const float Mostly = 0.9f;
    const float Often = 0.6f;
    const float Sometimes = 0.3f;
    const float Seldom = 0.05f;

    /// <summary>With so many gems she only looks around in the bank.</summary>
    const int PlentyOfGems = 60;

    /// <summary>The dearer packs would last for the whole journey.</summary>
    const int CheapPacks = 5;

    internal void Act(BasePopup popup)
    {
        if (!popup.IsAnimating && !TryAccept(popup))
            Decline(popup);
    }

    /// <summary>The store's own dialog, whose first button buys and whose last one cancels.</summary>
    internal void AnswerStore()
    {
        if (Progress.DialogButtons is [var buy, .., var cancel])
            traveller.TryPress(traveller.Decides(Mostly) ? buy : cancel);
    }

    bool TryAccept(BasePopup popup) => popup switch
    {
        StartMatch3Popup start => TryChooseBooster() || TryPress(start.startLevelButton, Mostly),
        AddMovesPopup moves => moves.offer.IsActiveSelf && TryPress(moves.playButton, Often),
        InfoLivesPopup lives => Progress.Hearts == 0 ? TryGetHearts(lives) : TryPress(lives.playButton, Often),
        BuyInitialBoostersPopup boosters => TryPress(boosters.buyButton, Often),
        InLevelBoostersPopup => TryPress(traveller.Pick(Scenes.FindAll<BoosterPopupItem>()).buyButton, Sometimes),
        MoneyboxPopup moneybox => TryPress(moneybox.moneyboxItem.buyButton, Often),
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

    bool TryBuyGems() => traveller.TryPress(traveller.Pick(Scenes.FindAll<UiBankItem>().Take(CheapPacks).ToList()).buyButton);

    /// <summary>Buys them, or waits for as long as the popup says.</summary>
    bool TryGetHearts(InfoLivesPopup popup)
    {
        if (TryPress(popup.buyLivesButton, Sometimes))
            return true;

        var wait = LivesManager.Instance.NextLifeRecoveryTimeLeft;
        traveller.Note($"wait {wait} for a heart");
        Clock.Advance(wait);
        return true;
    }
}
