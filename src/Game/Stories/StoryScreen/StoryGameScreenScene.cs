using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Quenlith.Kit;
using Quenlith.Match3;
using Quenlith.Match3.Fading;
using Quenlith.Tutorial;

namespace Quenlith.Story;

/// <summary>Builds the story screen.</summary>
static class StoryGameScreenScene
{
    const float TopBarHeight = 150;
    const float BottomBarHeight = 190;

    [SceneBuilder(ScenesNames.UiScreens.StoryGameScreenScene)]
    internal static void Build()
    {
        var screen = Roots.Add<StoryGameScreen>(ScenesNames.UiScreens.StoryGameScreenScene);
        screen.screenType = UiScreenType.StoryGame;
        screen.widgets = StoryWidgetsLayout.Add<TarvoAnswerPanel, TarvoWardrobe>(screen);
        screen.dotRectTransfrom = screen.widgets.bubbleTransform.AddGroup("dotPlace").At(470, -200);
        screen.tutorialDot = screen.dotRectTransfrom.AddContinueDot();
        screen.phone = PhoneLayout.Add(screen);
        screen.hud = AddHud(screen);
        screen.tutorialBlocker = screen.AddArea("tutorialBlocker", Color.Clear).Stretched().CatchingTouches();
        screen.tutorialBlocker.Enabled = false;
        screen.fadeSettings = screen.AddSpotlight();
    }

    static StoryHud AddHud(StoryGameScreen screen)
    {
        var hud = screen.Add<StoryHud>();
        hud.bottomBarButton = AddEdgeButton(screen, "showBottomBar", Anchor.Bottom, BottomBarHeight);
        hud.hudButton = AddEdgeButton(screen, "showTopBar", Anchor.Top, TopBarHeight);
        hud.hudSign = hud.hudButton.AddFrame("Interface/plate", 104, 104).Anchored(Anchor.Right).At(-88, -3).Owner;
        hud.hudSign.Get<Image>().AddPicture("Interface/iconMenu").Sized(84, 84);
        hud.bottomBar = BottomBarLayout.Add(screen);

        var bar = screen.AddGroup("topBar").Anchored(Anchor.Top).Sized(Screen.Width, TopBarHeight).At(0, -78);
        hud.topBarCanvas = bar.Add<Canvas>();
        hud.hudControl = bar.Add<UiControl>();
        hud.hudControl.isAnimatingIgnoreTimeScale = true;
        bar.Sliding(hud.hudControl, 0, TopBarHeight + 20);
        bar.AddLivesBar(hasButton: true).Anchored(Anchor.Left).At(204, 0);
        screen.settingsButton = bar.AddRoundButton(ButtonColor.Raspberry, "iconPause").Anchored(Anchor.Right).At(-88, 0);
        screen.starsCounter = bar.AddStarsCounter().At(-20, 0);
        return hud;
    }

    static Button AddEdgeButton(Component screen, string name, Vector2 edge, float height)
    {
        var button = screen.AddGroup(name).Anchored(edge).Pivoted(edge).Sized(Screen.Width, height).At(0, 0).Add<TouchArea>().Add<Button>();
        button.Style = null;
        return button;
    }
}
