using Engine;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>How far the goals have come, the pack on offer, and the two answers.</summary>
static class AddMovesPopupScene
{
    [SceneBuilder(ScenesNames.UiPopups.AddMovePopup)]
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<AddMovesPopup>("ui.addmoves.title", width: 900, UiPopupType.AddMoves);
        popup.titleLocalize = panel.TitleLabel().Get<LocalizedLabel>();
        popup.targets = panel.AddGoalProgress(760);

        var card = panel.AddCard(760, 340);
        AddGoods(popup, card);
        popup.offer = card.Owner;
        popup.bodyLocalize = panel.AddText("ui.addmoves.body", TextSize.Body).Sized(760, 110).Get<LocalizedLabel>();

        (popup.playButton, popup.spendCurrencyLabel) = panel.AddGemButton("ui.addmoves.play", 620);
        popup.playButtonSfxPath = Sounds.Click;
        popup.giveUpButton = panel.AddButton(ButtonColor.Cream, "ui.addmoves.giveup", 620);
        popup.giveUpButton.AddPicture("Interface/heartBroken").Sized(96, 96).Anchored(Anchor.Right).At(-104, 4);
        popup.AddWallet(hasButtons: false).Fading(popup);
    }

    static void AddGoods(AddMovesPopup popup, Component card)
    {
        var row = card.AddGroup("goods").Stretched().Owner.Add<Row>();
        row.Spacing = 20;
        row.Alignment = Anchor.Center;
        popup.itemImage = row.AddGroup("moves").Sized(250, 250).AddShowpiece("Interface/movesDisc", new(250, 250), raysSize: 330, y: 0);
        popup.movesLabel = popup.itemImage.AddWhiteText("", TextSize.Display).Sized(240, 130).At(0, 4);
        popup.boosterTemplate = row.AddArea("booster", Color.White).Sized(180, 180);
        popup.boosterTemplate.KeepsAspect = true;
        popup.boosterTemplate.Owner.SetActive(false);
    }
}
