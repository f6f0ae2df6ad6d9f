using Engine;
using Engine.Drawing;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Builds the bar at the bottom of the menu and the story screen: the bank, the next level and the settings.</summary>
static class BottomBarLayout
{
    const float Width = 800;
    const float Height = 160;
    const float SideButtonX = 306;

    internal static BottomBar Add(Component screen)
    {
        var panel = screen.AddRaised("Interface/panel", Width, Height).Anchored(Anchor.Bottom).At(0, 102).CatchingTouches();
        panel.Owner.Name = "bottomBar";
        var bar = panel.Add<BottomBar>();
        bar.isAnimatingIgnoreTimeScale = true;
        bar.canvas = panel.Add<Canvas>();
        bar.backgroundImage = panel.Sliding(bar, 0, -Height - 60);

        bar.bankButton = panel.AddSquareButton(ButtonColor.Raspberry, "gem").At(-SideButtonX, 0);
        bar.bankButton.Owner.Name = "bank";
        bar.bankButton.Transform.Children[0].Sized(96, 96);
        bar.bankButtonSfxPath = Sounds.Click;
        bar.settingsButton = panel.AddSquareButton(ButtonColor.Raspberry, "iconSettings").At(SideButtonX, 0);
        bar.settingsButtonSfxPath = Sounds.Click;
        AddPlayButton(bar);
        return bar;
    }

    static void AddPlayButton(BottomBar bar)
    {
        var button = bar.AddButton(ButtonColor.Green, "", 430, 120);
        button.Owner.Name = "level";
        button.AddPicture("Interface/iconPlay").Sized(108, 108).At(-130, 6);
        var nextLevel = button.AddGroup("nextLevel");
        nextLevel.AddWhiteText("ui.menu.level", TextSize.Large).Sized(170, 70).At(0, 6);
        bar.levelMatch3Level = nextLevel.AddWhiteText("", TextSize.Large).Aligned(TextAlignment.Left | TextAlignment.Middle)
            .ShrinkToFit(TextSize.Small).Sized(110, 70).At(139, 6);
        bar.nextLevel = nextLevel.Owner;
        bar.allWonLabel = button.AddWhiteText("ui.menu.allwon", TextSize.Large).Sized(260, 70).At(44, 6).Owner;
        bar.playMatch3Button = button;
        bar.playMatch3Image = button.Get<Image>();
        bar.lockMaterial = new Material("Grey");
        bar.playMatch3ButtonSfxPath = Sounds.Click;
    }
}
