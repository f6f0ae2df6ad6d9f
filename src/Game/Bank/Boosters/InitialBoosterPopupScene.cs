using System.Numerics;
using Engine;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>The offer of a start booster: the booster on velvet, what it does, and its price.</summary>
static class InitialBoosterPopupScene
{
    [SceneBuilder(ScenesNames.UiPopups.BuyBoosterPopupScene)]
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<BuyInitialBoostersPopup>("ui.booster.Bomb.name", type: UiPopupType.BuyInitialBoosters);
        popup.nameLabel = panel.Owner.FindInChildren<LocalizedLabel>(withInactive: true)!;
        GemsBarLayout.Add(panel);

        var card = panel.AddCard(620, 420);
        popup.iconImage = card.AddShowpiece("Boosters/colorBall", new Vector2(256, 256), raysSize: 420, y: 4);
        popup.countText = card.AddWhiteText("", TextSize.Display).Sized(200, 120).At(190, -120);
        popup.descriptionLabel = panel.AddText("ui.booster.Bomb.body", TextSize.Body).Sized(720, 130).Get<LocalizedLabel>();
        (popup.buyButton, popup.costText) = panel.AddGemButton(400);
        popup.buyButtonSfxPath = Sounds.Click;
    }
}
