using System.Numerics;
using Engine;
using Engine.Drawing;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>The card of a pack of tools.</summary>
public static class BoosterPopupItemLayout
{
    public static readonly Vector2 Size = new(380, 400);

    /// <summary>An inactive template. Its copies are added to their popup with <see cref="CellCascade"/>.</summary>
    public static BoosterPopupItem Add(Component parent)
    {
        var card = parent.AddCard(Size.X, Size.Y);
        card.Owner.SetActive(false);
        var cell = card.Owner.Add<BoosterPopupItem>();
        card.Popping(cell);
        cell.outlineMaterial = Labels.Outlined;
        cell.itemIconImage = card.AddShowpiece("Tools/hammer", new Vector2(210, 210), raysSize: 300, y: 56);
        cell.boostersCount = card.AddWhiteText("", TextSize.Title).Sized(170, 80).At(100, -16);
        (cell.buyButton, cell.boostersCost) = card.AddGemButton(290);
        cell.buyButton.At(0, -118);
        cell.buyButtonSfxPath = Sounds.Click;

        (cell.saleImage, cell.saleLabel) = card.AddTag("Blue", "", width: 200);
        cell.saleImage.Anchored(Anchor.TopLeft).At(88, -44).Rotated(14);
        cell.saleTextBacks = [Sprite.Named("Shop/tagGreen"), Sprite.Named("Shop/tagGold"), Sprite.Named("Shop/tagRose")];
        return cell;
    }
}
