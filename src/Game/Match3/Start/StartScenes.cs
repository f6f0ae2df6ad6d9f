/*
 * Assembles the two popups in code and fills the fields that their classes expect to be set.
 * BuildStart adds the panel's content from top to bottom, then the wallet and the tutorial covers;
 * BuildEndOfLevels needs only a picture, a text and a button.
 */
using Engine;
using Engine.Text;
using Engine.Tweens;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>Builds the popup that offers a level, and the one that says that none is left.</summary>
static class StartScenes
{
    [SceneBuilder(ScenesNames.UiPopups.StartMatch3PopupScene)]
    internal static void BuildStart()
    {
        var (popup, panel) = Popups.Add<StartMatch3Popup>("ui.startmatch3.title", width: 900, UiPopupType.StartMatch3);
        popup.levelText = panel.TitleLabel();
        panel.AddText("ui.startmatch3.goals", TextSize.Large).Sized(700, 60);
        popup.targets = panel.AddGoals(760);
        AddPrize(panel);
        panel.AddText("ui.startmatch3.boosters", TextSize.Large).Sized(700, 60);
        panel.AddStartBoosters(760);
        popup.startLevelButton = panel.AddButton(ButtonColor.Green, "ui.startmatch3.play", 480, 136);
        popup.startLevelButtonSfxPath = Sounds.Click;
        // The label is looked up inside the button just made, so the button has to come first.
        // StartMatch3Popup later switches this label between play and retry.
        popup.buttonLabelLocalize = popup.startLevelButton.Owner.FindInChildren<LocalizedLabel>(withInactive: true)!;
        popup.AddWallet(hasButtons: false).Fading(popup);
        AddTutorialCovers(popup);
    }

    [SceneBuilder(ScenesNames.UiPopups.EndMatch3LevelsPopup)]
    internal static void BuildEndOfLevels()
    {
        var (popup, panel) = Popups.Add<EndMatch3LevelsPopup>("ui.endlevels.title", hasCross: false);
        var velvet = panel.AddCard(720, 360);
        velvet.AddPicture("Level/bigStar").Sized(200, 200).At(-200, -30).Rotated(16);
        velvet.AddPicture("Level/bigStar").Sized(200, 200).At(200, -30).Rotated(-16);
        velvet.AddPicture("Level/bigStar").Sized(290, 290).At(0, 8);
        panel.AddText("ui.endlevels.body", TextSize.Body).Sized(720, 180);
        // The popup is made without a cross, so this button takes the role of the close button.
        popup.closeButton = panel.AddButton(ButtonColor.Raspberry, "ui.endlevels.ok", 420);
    }

    static void AddPrize(Component panel)
    {
        var line = panel.AddGroup("prize").Sized(700, 110);
        line.AddPicture("Interface/star").Sized(110, 110).At(-270, 4);
        line.AddText("ui.startmatch3.prize", TextSize.Body).ShrinkToFit(TextSize.Small).Sized(500, 80).At(56, 0);
    }

    /// <summary>
    /// Both covers start inactive and wait for BlockIn. The shade starts at alpha 0 and its tween
    /// ends at the alpha of Dim, so playing it darkens the popup and playing it backwards clears
    /// it. The blocker is fully transparent yet catches touches.
    /// </summary>
    static void AddTutorialCovers(StartMatch3Popup popup)
    {
        var shade = popup.AddArea("tutorialShade", BoardOverlays.Dim.WithAlpha(0)).Stretched();
        shade.Owner.SetActive(false);
        popup.fadeTween = shade.Add<TweenComponent>();
        popup.fadeTween.kind = TweenKind.Fade;
        popup.fadeTween.endNumber = BoardOverlays.Dim.a;
        // The popup can pause the game while it is open, so the fade mustn't depend on scaled
        // time.
        popup.fadeTween.isUnscaled = true;
        popup.tutorialBlocker = popup.AddArea("tutorialBlocker", Color.Clear).Stretched().CatchingTouches().Owner;
        popup.tutorialBlocker.SetActive(false);
    }
}
