using System.Numerics;
using Engine;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>The two popups with which a purchase in the bank ends.</summary>
static class PurchaseResultScenes
{
    [SceneBuilder(ScenesNames.UiPopups.BankPurchaseSuccessPopup)]
    internal static void BuildSuccess()
    {
        var (popup, panel) = Popups.Add<BankPurchaseSuccessPopup>("ui.bank.success.title", hasCross: false);
        popup.openSfxPath = Sounds.Purchase;
        var card = panel.AddCard(720, 600);
        popup.icon = card.AddInside().AddShowpiece("Shop/chest", new Vector2(430, 335), raysSize: 580, y: 60).Popping(popup, delay: 0.12f);
        popup.gemsLabel = card.AddGemAmount(TextSize.Display, y: -200);
        popup.toolsRow = ToolsRow.AddTo(card.AddGroup("tools").Anchored(Anchor.Right).At(-128, 60).Sized(104, 0).Stacked(12), iconSize: 104, TextSize.Large);
        popup.messageLabel = panel.AddText("ui.bank.success.body", TextSize.Body).Sized(720, 110).Get<LocalizedLabel>();
        popup.closeButton = panel.AddButton(ButtonColor.Green, "ui.bank.success.ok", 440);
    }

    [SceneBuilder(ScenesNames.UiPopups.BankPurchaseFailPopup)]
    internal static void BuildFailure()
    {
        var (popup, panel) = Popups.Add<BankPurchaseFailPopup>("ui.bank.fail.title", type: UiPopupType.Error, hasCross: false);
        panel.AddPicture("Shop/emptyPurse");
        panel.AddText("ui.bank.fail.body", TextSize.Large).Sized(720, 150);
        popup.closeButton = panel.AddButton(ButtonColor.Raspberry, "ui.bank.fail.ok", 440);
    }
}
