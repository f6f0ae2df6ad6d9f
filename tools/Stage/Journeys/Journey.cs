using Engine;
using Engine.Touch;
using Quenlith;
using Quenlith.Match3;
using Quenlith.Story;

namespace Stage.Journeys;

/// <summary>
/// One player's way through the whole game. She follows no plan: again and again she looks at what is on top of the screen and
/// does one thing there, so she goes on from wherever an interruption leaves her. The checks run after every frame.
/// </summary>
sealed class Journey
{
    /// <summary>Seconds from the end of one action to the next look at the screen.</summary>
    const float ReactionSeconds = 0.25f;

    readonly RunningGame game;
    readonly Traveller traveller;
    readonly Interruptions interruptions;
    readonly Ledger ledger = new();
    readonly ProgressWatch progress = new();
    readonly MemoryWatch memory = new();
    readonly PopupPlayer popups;
    readonly MenuPlayer menu;
    readonly StoryPlayer story;
    readonly BoardPlayer board;
    bool wasInLevel;

    internal Journey(RunningGame game, int seed, TextWriter? log = null)
    {
        this.game = game;
        traveller = new Traveller(game, seed, log);
        interruptions = new Interruptions(traveller, ledger);
        popups = new PopupPlayer(traveller, ledger);
        menu = new MenuPlayer(traveller);
        story = new StoryPlayer(traveller, ledger);
        board = new BoardPlayer(traveller);
    }

    /// <summary>Plays to the end of all stories and levels, or until <paramref name="lastLevel"/> is won and left.</summary>
    internal JourneyResult Play(int? lastLevel = null)
    {
        string? fault = null;
        game.Stepped += OnFrame;
        try
        {
            traveller.StartGame();
            while (!HasArrived(lastLevel))
                TakeTurn();
            game.Close();
        }
        catch (Exception exception)
        {
            fault = $"{(exception is ScriptException ? exception.Message : exception)}{Environment.NewLine}{traveller.DescribeSituation()}";
        }
        finally
        {
            game.Stepped -= OnFrame;
        }

        return new JourneyResult(ledger.StoriesEnded, ledger.LevelsWon, fault);
    }

    static bool HasArrived(int? lastLevel)
    {
        if (!Progress.HasGameStarted || UiManager.Instance is not { ActivePopups: [], ActiveScreens: [MenuScreen or StoryGameScreen] })
            return false;
        return Progress.LevelsWon >= lastLevel || !Progress.AreLevelsLeft && Progress.Stories.All(SaveManager.Instance.Data.IsRewarded);
    }

    void TakeTurn()
    {
        try
        {
            game.Pass(ReactionSeconds);
            if (Progress.HasGameStarted && InterfaceSwitch.IsOn && !ApplicationManager.Instance.IsLoading)
                Act();
        }
        catch (InterruptedException)
        {
            interruptions.Perform();
        }
    }

    void Act()
    {
        var ui = UiManager.Instance;
        if (Progress.IsDialogOpen)
            popups.AnswerStore();
        else if (ui.IsCovered)
            return;
        else if (Pupil.IsAnythingShown)
            traveller.FollowLesson();
        else if (ui.ActivePopups is [.., var popup])
            popups.Act(popup);
        else if (ui.ActiveScreens is [.., MenuScreen menuScreen])
            menu.Act(menuScreen);
        else if (ui.ActiveScreens is [.., StoryGameScreen storyScreen])
            story.Act(storyScreen);
        else if (ui.ActiveScreens is [.., Match3GameScreen levelScreen])
            board.Act(levelScreen);
    }

    void OnFrame()
    {
        traveller.CountFrame();
        if (Progress.HasGameStarted && !GameLoop.IsQuitting)
        {
            ledger.Audit();
            SampleMemoryAtLevelStart();
        }

        progress.Check();

        // An interruption could lead out of a dead end, and so hide it.
        if (interruptions.IsDue(isAllowed: !progress.IsStalling))
            throw new InterruptedException();
    }

    /// <summary>In the first frame of a level's scene the board is still empty, so the game holds much the same each time.</summary>
    void SampleMemoryAtLevelStart()
    {
        var isInLevel = Scenes.IsLoaded(ScenesNames.Match3Scene);
        if (isInLevel && !wasInLevel)
        {
            var bytes = GC.GetTotalMemory(forceFullCollection: true);
            traveller.Note($"a level begins with {ledger.LevelsWon} won; memory {bytes / MemoryWatch.Kilobyte} KB");
            memory.Add(new MemorySample(bytes, traveller.Starts, ledger.LevelsWon));
        }

        wasInLevel = isInLevel;
    }
}
