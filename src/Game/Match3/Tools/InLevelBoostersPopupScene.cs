using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>The shop of a tool: what it does, and four packs. The player's stars and gems stand above.</summary>
static class InLevelBoostersPopupScene
{
    const float Spacing = 24;

    [SceneBuilder(ScenesNames.UiPopups.BuyInGameBoosterPopupScene)]
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<InLevelBoostersPopup>("ui.dialog.in_level_bank.header", width: 920, UiPopupType.InLvlBosoter);
        popup.packTypes = [ProductsPacksType.S, ProductsPacksType.M, ProductsPacksType.L, ProductsPacksType.XL];
        popup.header = panel.TitleLabel().Get<LocalizedLabel>();
        popup.description = panel.AddText("ui.dialog.in_level_bank.body", TextSize.Body).Sized(780, 120).Get<LocalizedLabel>();

        var size = 2 * BoosterPopupItemLayout.Size + new Vector2(Spacing);
        var grid = panel.AddGroup("packs").Sized(size.X, size.Y).Owner.Add<Grid>();
        grid.Columns = 2;
        grid.CellSize = BoosterPopupItemLayout.Size;
        grid.Spacing = new Vector2(Spacing);
        popup.popupItemParent = grid.Transform;
        popup.popupItemTemplate = BoosterPopupItemLayout.Add(grid);
        AddBalances(popup);
    }

    static void AddBalances(InLevelBoostersPopup popup)
    {
        var balances = popup.AddGroup("balances").Sized(Screen.Width, 120).Anchored(Anchor.Top).At(0, -78).Fading(popup);
        GemsBarLayout.Add(balances).Anchored(Anchor.Right).At(-194, 0);
        var stars = balances.AddRaised("Interface/counter", 300, 92).Anchored(Anchor.Left).At(204, 0);
        stars.AddPicture("Interface/star").Sized(116, 116).Anchored(Anchor.Left).At(54, 2);
        popup.starsLabel = stars.AddText("", TextSize.Large).ShrinkToFit(TextSize.Small).Sized(200, 70).At(28, 1);
    }
}
