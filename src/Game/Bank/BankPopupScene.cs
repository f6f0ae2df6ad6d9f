using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>The bank: the balance, and below it the store items on velvet cards, two in a row.</summary>
static class BankPopupScene
{
    const float CellWidth = 416;
    const float CellHeight = 344;
    const float Gap = 22;

    /// <summary>Leaves room for the stickers on the cards' upper edges.</summary>
    const float RowGap = 30;

    /// <summary>Seconds that the panel stays while its cells leave.</summary>
    const float PanelHideDelay = 0.14f;

    [SceneBuilder(ScenesNames.UiPopups.BankPopup)]
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<BankPopup>("ui.bank.title", width: 944, UiPopupType.Bank);
        popup.HideTweensData.ForEach(entry => entry.tween!.Delay = PanelHideDelay);
        panel.At(0, -30).Get<Column>().Spacing = 22;
        panel.Get<Column>().Padding = new Border(0, 112, 0, 104);
        popup.coinsText = GemsBarLayout.AddCounter(panel).Label;

        var grid = panel.AddGroup("items").Sized(2 * CellWidth + Gap, 0).Owner.Add<Grid>();
        grid.CellSize = new Vector2(CellWidth, CellHeight);
        grid.Spacing = new Vector2(Gap, RowGap);
        grid.Columns = 2;
        grid.FitsHeight = true;
        popup.cellsGrid = grid;
        popup.bankItem = AddCell(popup);
        panel.AddText("ui.bank.free", TextSize.Small).IgnoringLayout().Anchored(Anchor.Bottom).Sized(640, 44).At(0, 78);
    }

    static UiBankItem AddCell(Component parent)
    {
        var card = parent.AddCard(CellWidth, CellHeight);
        card.Owner.SetActive(false);
        var cell = card.Owner.Add<UiBankItem>();
        card.Popping(cell);
        cell.outlineMaterial = Labels.Outlined;
        cell.icon = card.AddShowpiece("Shop/cushion", new Vector2(180, 140), raysSize: 290, y: 2);
        cell.headLabel = card.AddGemAmount(TextSize.Large, y: 102);
        cell.toolsRow = ToolsRow.AddTo(card.AddGroup("tools").Anchored(Anchor.Right).At(-86, 22).Sized(54, 0).Stacked(2), iconSize: 54, TextSize.Small);
        cell.iconPositionBesideTools = new Vector2(-44, 2);
        AddBuyButton(cell);
        AddStickers(cell);
        return cell;
    }

    static void AddBuyButton(UiBankItem cell)
    {
        var button = cell.AddButton(ButtonColor.Green, "", 300, 96).At(0, -112);
        button.Owner.Name = "buy";
        cell.buyButton = button;
        cell.buyButtonSfxPath = Sounds.Click;
        cell.price = button.Owner.FindInChildren<Label>(withInactive: true)!.Stretched(40).At(0, 6);
        cell.buttonWaiter = AddWaiter(button);
        cell.fillingLabel = cell.AddWhiteText("ui.bank.filling", TextSize.Small).Sized(CellWidth - 40, 96).At(0, -104);
        cell.ownedMark = cell.AddTag("Green", "ui.bank.owned", width: 220).Tag.Rotated(10).Owner;
    }

    static ButtonWaiter AddWaiter(Component button)
    {
        const int DotCount = 3;
        var waiter = button.AddGroup("waiting").At(0, 6).Owner.Add<ButtonWaiter>();
        waiter.dots = [.. Enumerable.Range(0, DotCount).Select(_ => waiter.AddPicture("Interface/gem").Sized(56, 56))];
        waiter.width = 220;
        waiter.animationTime = 1.2f;
        waiter.delay = waiter.animationTime / DotCount;
        return waiter;
    }

    static void AddStickers(UiBankItem cell)
    {
        var corner = cell.AddGroup("sticker").Anchored(Anchor.TopLeft).At(126, -2).Rotated(4);
        cell.stickerPositionTransform = corner.Transform;
        cell.availableStickers =
        [
            AddSticker(corner, StickerType.Popular, "Rose", "ui.bank.popular", width: 200),
            AddSticker(corner, StickerType.BestPrice, "Green", "ui.bank.bestprice", width: 236),
            AddSticker(corner, StickerType.OneTimePurchase, "Blue", "ui.bank.once", width: 236),
            AddSticker(corner, StickerType.Hit, "Gold", "ui.bank.hit", width: 150),
        ];
    }

    static BankItemSticker AddSticker(Component corner, StickerType type, string color, string term, float width)
    {
        var (tag, _) = corner.AddTag(color, term, width);
        tag.Owner.SetActive(false);
        return tag.Owner.Add<BankItemSticker>(sticker => sticker.type = type);
    }
}
