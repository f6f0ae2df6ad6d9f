/*
 * Places a bottom bar on the first active screen of a started game and taps its buttons to see
 * which popups they open. Prepare registers a bare popup under each of the three scene names and
 * lets the game start, since AddBar needs an active screen to build on. The callback that AddBar
 * hands to Initialize writes the scene name of each shown popup to notes, and the tests compare
 * that list.
 */
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Quenlith.Kit;
using Quenlith.Tutorial;

namespace Quenlith.Tests.Menu;

/// <summary>A bar with all of its buttons, whose popups are empty.</summary>
public class BottomBarTest : StartedGameTest
{
    readonly List<string> notes = [];

    protected override void Prepare()
    {
        base.Prepare();
        // The loop variable is new in each round, so each factory keeps its own scene name.
        foreach (var name in new[] { "StartMatch3PopupScene", "EndMatch3LevelsPopup", "BankPopup" })
            Scenes.Register(name, () => Roots.Add<BasePopup>(name));
        Pass(StartTime);
    }

    BottomBar AddBar()
    {
        var place = Ui.ActiveScreens[0].AddArea("bar", Color.White);
        var bar = place.Owner.Add<BottomBar>(parts =>
        {
            parts.canvas = place.Owner.Add<Canvas>();
            parts.backgroundImage = place;
            parts.levelMatch3Level = place.AddText("", 40);
            parts.playMatch3Button = AddButton(place, -200);
            parts.bankButton = AddButton(place, 200);
        });
        bar.Initialize(new BottomBarSettings(new UiControlCallbacksInfo { afterShowCallback = popup => notes.Add(popup.Owner.Scene.Name) }), default);
        bar.ShowImmediately();
        return bar;
    }

    static Button AddButton(Component bar, float x) => bar.AddArea("button", Color.White).At(x, 0).CatchingTouches().Owner.Add<Button>();

    [Fact]
    public void EachButtonOpensItsPopupAndPlayOnlyWhereALevelIsLeft()
    {
        // While this lesson is open the play button is locked, as the other test shows, so it is
        // passed before the bar is made.
        UiTutorialManager.Instance.ForcePassManual("no_star_popup_tutorial");
        // A value other than 0 makes it visible that the tap on play sets the choice back.
        StatisticsManager.Instance.RememberStarsChoice = 5;
        var bar = AddBar();

        Tap(bar.playMatch3Button!);
        Assert.Equal(0, StatisticsManager.Instance.RememberStarsChoice);
        Ui.ActivePopups[0].Hide();
        Pass(1);
        // Level 1000 lies beyond the last one, so the same button now has to open
        // EndMatch3LevelsPopup.
        StatisticsManager.SetLevelNumber(1000, "Main");
        Assert.Equal("1000", bar.levelMatch3Level!.Text);
        Tap(bar.playMatch3Button!);
        Ui.ActivePopups[0].Hide();
        Pass(1);
        Tap(bar.bankButton!);

        Assert.Equal(["StartMatch3PopupScene", "EndMatch3LevelsPopup", "BankPopup"], notes);
    }

    [Fact]
    public void PlayIsLockedUntilThePlayerHasLackedStarsOnce()
    {
        Pass(StartTime);
        UiTutorialManager.Instance.tutorialsList.Find(lesson => lesson.TutorialKey == TutorialKeys.NoStarPopupTutorialKey)!.IsPassed = false;
        var bar = AddBar();
        // The wait is short so that the locked button is still turned when its angle is read.
        Tap(bar.playMatch3Button!, 0.1f);
        Assert.Empty(notes);
        Assert.False(bar.playMatch3Button!.IsInteractable);
        Assert.NotEqual(0, bar.playMatch3Button.Transform.LocalAngle);
    }
}
