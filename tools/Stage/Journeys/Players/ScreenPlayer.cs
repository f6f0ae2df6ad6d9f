using Engine.Touch;
using Quenlith;
using Quenlith.Match3;
using Quenlith.Story;

namespace Stage.Journeys;

/// <summary>
/// Follows no plan: she looks at what is on top of the screen and does one thing there, so she goes on from wherever an interruption
/// leaves her.
/// </summary>
sealed class ScreenPlayer(Traveller traveller)
{
    /// <summary>Seconds from the end of one action to the next look at the screen.</summary>
    const float ReactionSeconds = 0.25f;

    readonly PopupPlayer popups = new(traveller);
    readonly MenuPlayer menu = new(traveller);
    readonly StoryPlayer story = new(traveller);
    readonly BoardPlayer board = new(traveller);

    /// <summary>In the menu only the ways to the shops interest her.</summary>
    internal bool StaysInShops { set => menu.StaysInShops = value; }

    internal void TakeTurn()
    {
        traveller.Game.Pass(ReactionSeconds);
        if (Progress.HasGameStarted && InterfaceSwitch.IsOn && !ApplicationManager.Instance.IsLoading)
            Act();
    }

    void Act()
    {
        var ui = UiManager.Instance;
        if (Progress.IsDialogOpen)
            popups.AnswerStore();
        else if (ui.IsCovered)
            return;
        else if (Pupil.IsAnythingShown)
            FollowLesson(ui);
        else if (ui.ActivePopups is [.., var popup])
            popups.Act(popup);
        else if (ui.ActiveScreens is [.., MenuScreen menuScreen])
            menu.Act(menuScreen);
        else if (ui.ActiveScreens is [.., StoryGameScreen storyScreen])
            story.Act(storyScreen);
        else if (ui.ActiveScreens is [.., Match3GameScreen levelScreen])
            board.Act(levelScreen);
    }

    /// <summary>The settings that she has opened over a level lie above the lesson.</summary>
    void FollowLesson(UiManager ui)
    {
        if (ui.ActiveScreens is not [.., Match3GameScreen { settingsBar: var bar }] || !traveller.TryPress(bar.closeButton))
            traveller.FollowLesson();
    }
}
