using System.Numerics;
using Engine;
using Engine.Localization;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>The piggy bank on velvet, over a gauge of its gems.</summary>
public static class MoneyboxPopupScene
{
    public const string Name = "MoneyboxPopup";

    const float GaugeWidth = 560;
    const float GaugeHeight = 36;

    /// <summary>Builds the popup into the scene that is being built.</summary>
    public static MoneyboxPopup AddPopup()
    {
        var (popup, panel) = Popups.Add<MoneyboxPopup>("ui.moneybox.title");
        var card = panel.AddCard(720, 900);
        var item = card.Owner.Add<UiMoneyboxPopupItem>();
        item.headLabel = card.AddWhiteText("", TextSize.Body).Sized(640, 130).At(0, 350);
        item.icon = card.AddShowpiece("Shop/moneybox", new Vector2(500, 389), raysSize: 560, y: 90);
        item.buyButton = card.AddButton(ButtonColor.Green, "", 400).At(0, -345);
        item.fillingLabel = card.AddWhiteText("", TextSize.Body).Sized(640, 130).At(0, -345);
        item.fillingLabel.Add<LocalizedLabel>();
        item.outlineMaterial = Labels.Outlined;
        item.buyButton.Owner.Name = "buy";
        item.buyButtonSfxPath = Sounds.Click;
        item.price = item.buyButton.Owner.FindInChildren<Label>(withInactive: true)!;
        item.headerInfoList =
        [
            new(MoneyboxPopupState.FilledNotEnough, Texts.Find("ui.moneybox.filling")!),
            new(MoneyboxPopupState.FilledEnough, Texts.Find("ui.moneybox.enough")!),
            new(MoneyboxPopupState.FilledMax, Texts.Find("ui.moneybox.full")!),
        ];

        panel.AddText("ui.bank.free", TextSize.Small).Sized(640, 44);
        popup.moneyboxItem = item;
        popup.valueLabel = card.AddGemAmount(TextSize.Large, y: -160);
        var track = card.AddFrame("Interface/sliderTrack", GaugeWidth, GaugeHeight).At(0, -228);

        // The fill overhangs its area by its two round ends, so that it keeps its shape when it is short.
        popup.gauge = track.AddGroup("area").Stretched(GaugeHeight / 2).AddFrame("Interface/sliderFill", 0, 0).Stretched(-GaugeHeight / 2);
        return popup;
    }

    [SceneBuilder(Name)]
    internal static void Build() => AddPopup();
}
