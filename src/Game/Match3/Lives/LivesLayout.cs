using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>Builds the lives bar, for screens and popups, and the lives popup.</summary>
public static class LivesLayout
{
    /// <summary>Lives in the upper left corner and gems in the upper right. With buttons they open the lives popup and the bank.</summary>
    public static RectTransform AddWallet(this Component parent, bool hasButtons)
    {
        var wallet = parent.AddGroup("wallet").Sized(Screen.Width, 120).Anchored(Anchor.Top).At(0, -78);
        wallet.AddLivesBar(hasButtons).Anchored(Anchor.Left).At(204, 0);
        (hasButtons ? GemsBarLayout.Add(wallet) : GemsBarLayout.AddWithoutButton(wallet)).Anchored(Anchor.Right).At(-194, 0);
        return wallet;
    }

    /// <summary>A counter of 300 x 92: the count on a heart, and beside it the time to the next life.</summary>
    public static LivesBar AddLivesBar(this Component parent, bool hasButton)
    {
        var counter = parent.AddRaised("Interface/counter", 300, 92);
        counter.Owner.Name = "lives";
        var bar = counter.Owner.Add<LivesBar>();
        var heart = counter.AddPicture("Interface/heart").Sized(128, 128).Anchored(Anchor.Left).At(54, -2);
        bar.heart = heart;
        bar.wholeHeart = heart.Sprite;
        bar.brokenHeart = Sprite.Named("Interface/heartBroken");
        bar.livesCountLabel = heart.AddWhiteText("", TextSize.Large).Sized(100, 70).At(0, 4);
        bar.infoLabel = counter.AddText("ui.popup.infolives.maxlives", TextSize.Large).ShrinkToFit(TextSize.Small).Sized(200, 70).At(36, 1);
        bar.infoLabelLocalize = bar.infoLabel.Get<LocalizedLabel>();
        bar.canAddTextToTimer = true;
        bar.livesButton = hasButton ? counter.CatchingTouches().Owner.Add<Button>() : null;
        bar.infoLivesButtonSfxPath = Sounds.Click;
        return bar;
    }

    [SceneBuilder(ScenesNames.UiPopups.InfoLivesPopupScene)]
    internal static void BuildPopup()
    {
        var (popup, panel) = Popups.Add<InfoLivesPopup>("ui.infolives.title", type: UiPopupType.InfoLives);
        popup.heartSprite = Sprite.Named("Level/bigHeart");
        popup.heartBreakSprite = Sprite.Named("Level/bigHeartBroken");
        popup.heartImage = panel.AddCard(720, 420).AddShowpiece("Level/bigHeart", new(340, 340), raysSize: 400, y: 0);
        popup.numberLivesLabel = popup.heartImage.AddWhiteText("", 130).Sized(240, 180).At(0, 12);
        popup.infoLabel = panel.AddText("ui.infolives.fill", TextSize.Large).Sized(720, 130);
        popup.infoLocalize = popup.infoLabel.Get<LocalizedLabel>();

        (popup.buyLivesButton, popup.currentPackCost) = panel.AddGemButton("ui.infolives.buy", 560);
        popup.buyLivesButtonSfxPath = Sounds.Click;
        popup.playButton = panel.AddButton(ButtonColor.Green, "ui.startmatch3.play", 560);
        popup.AddWallet(hasButtons: false).Fading(popup);
    }
}
