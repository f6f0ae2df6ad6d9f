using Engine;
using Engine.Drawing;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>The bar at the foot of the menu, with the search and the ways to the next level, the bank and the settings.</summary>
static class MenuBar
{
    const float Width = 1016;
    const float Height = 176;

    internal static BottomBar Add(Component screen)
    {
        var sheet = MenuSearch.AddSheet(screen, Width);
        var panel = screen.AddRaised("Interface/panel", Width, Height).Anchored(Anchor.Bottom).At(0, 128).CatchingTouches();
        MenuSearch.Add(screen, panel, sheet);

        var settings = panel.AddSquareButton(ButtonColor.Raspberry, "iconSettings").Anchored(Anchor.Right).At(-116, 0);
        var bank = panel.AddSquareButton(ButtonColor.Green, "gem").Anchored(Anchor.Right).At(-256, 0);
        bank.Owner.Name = "bank";
        bank.Transform.Children[0].Sized(96, 96);
        return panel.Owner.Add<BottomBar>(bar =>
        {
            AddPlayButton(bar, panel);
            bar.canvas = panel.Owner.Add<Canvas>();
            bar.backgroundImage = panel;
            bar.bankButton = bank;
            bar.bankButtonSfxPath = Sounds.Click;
            bar.settingsButton = settings;
            bar.settingsButtonSfxPath = Sounds.Click;
        });
    }

    /// <summary>Carries the number of the next level.</summary>
    static void AddPlayButton(BottomBar bar, Component panel)
    {
        var button = panel.AddButton(ButtonColor.Green, "", 212).Anchored(Anchor.Left).At(158, 0);
        button.Owner.Name = "level";
        button.AddPicture("Interface/iconPlay").Sized(108, 108).At(-42, 6);
        bar.levelMatch3Level = button.AddWhiteText("", TextSize.Large).ShrinkToFit(TextSize.Small).Sized(100, 70).At(36, 6);
        bar.playMatch3Button = button;
        bar.playMatch3Image = button.Get<Image>();
        bar.lockMaterial = new Material("Grey");
        bar.playMatch3ButtonSfxPath = Sounds.Click;
    }
}
