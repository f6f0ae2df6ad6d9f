using Engine;
using Engine.Interface;
using Quenlith.Kit;
using Quenlith.Match3;

namespace Quenlith;

static class MenuScreenScene
{
    /// <summary>Between the title and the table.</summary>
    const float ListTop = 456;
    const float ListHeight = 1130;

    [SceneBuilder(ScenesNames.UiScreens.MenuScreeScene)]
    internal static void Build()
    {
        var screen = Roots.Add<MenuScreen>(ScenesNames.UiScreens.MenuScreeScene);
        screen.screenType = UiScreenType.MainMenu;
        screen.AddPicture("Backgrounds/menu").Stretched().CatchingTouches();
        AddList(screen);
        screen.AddBunting();
        screen.AddIvy(-502, 455, 0.95f);
        screen.AddIvy(516, 455, -0.95f);
        screen.AddSunbeams(0.16f);
        screen.AddDust(20, 0, 900, 1300);
        screen.AddPicture("Title/title").Anchored(Anchor.Top).At(0, -330);
        screen.AddWallet(hasButtons: true);
        screen.bottomBar = MenuBar.Add(screen);
        screen.touchBlocker = screen.AddArea("touchBlocker", Color.Clear).Stretched().CatchingTouches();
        screen.touchBlocker.Enabled = false;
    }

    static void AddList(MenuScreen screen)
    {
        var list = screen.AddGroup("list").Anchored(Anchor.Top).Pivoted(Anchor.Top).At(0, -ListTop).Sized(1080, ListHeight);
        var content = list.AddGroup("stories").Anchored(Anchor.Top).Pivoted(Anchor.Top).Sized(1080, ListHeight).Stacked(0);
        screen.scrollRect = list.Owner.Add<ScrollView>(view =>
        {
            view.content = content;
            view.step = ListHeight;
        });
        screen.scrollContainer = content;
        screen.mainCell = StoryRow.AddMain(content, ListHeight);
        screen.uiStoryCategoryTemplate = StoryRow.AddTemplate(content, ListHeight);
    }
}
