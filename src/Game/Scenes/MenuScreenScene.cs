using Engine.Drawing;
using Quenlith.Kit;

namespace Quenlith;

static class MenuScreenScene
{
    internal static void Build()
    {
        var screen = Roots.Add<MenuScreen>(ScenesNames.UiScreens.MenuScreeScene);
        screen.screenType = UiScreenType.MainMenu;
        var room = screen.AddPicture("Backgrounds/menu").Filling().CatchingTouches();
        room.AddBunting();
        room.AddIvy(-502, 460, 0.95f);
        room.AddIvy(516, 460, -0.95f);
        room.AddDust(20, 0, 900, 1300);
        screen.AddPicture("Title/title").HungAt(0.5f, 1).At(0, -330).Popping(screen);
        screen.bottomBar = AddBar(screen);
    }

    static BottomBar AddBar(MenuScreen screen)
    {
        var panel = screen.AddRaised("Interface/panel", 1016, 176).HungAt(0.5f, 0).At(0, 128);
        var settings = panel.AddSquareButton(ButtonColor.Raspberry, "iconSettings").HungAt(1, 0.5f).At(-120, 0);
        settings.Owner.Name = "settingsButton";
        return panel.Owner.Add<BottomBar>(bar =>
        {
            bar.canvas = panel.Owner.Add<Canvas>();
            bar.backgroundImage = panel;
            bar.settingsButton = settings;
            bar.settingsButtonSfxPath = Sounds.Click;
        });
    }
}
