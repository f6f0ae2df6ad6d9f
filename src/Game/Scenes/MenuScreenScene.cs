using Quenlith.Kit;

namespace Quenlith;

static class MenuScreenScene
{
    internal static void Build()
    {
        var screen = Roots.Add<MenuScreen>(ScenesNames.UiScreens.MenuScreeScene);
        screen.screenType = UiScreenType.MainMenu;
        screen.AddPicture("Backgrounds/menu").Filling().CatchingTouches();
        screen.AddPicture("Title/title").HungAt(0.5f, 1).At(0, -330).Popping(screen);
    }
}
