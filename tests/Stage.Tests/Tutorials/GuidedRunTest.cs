using Engine;
using Engine.Drawing;
using Engine.Touch;
using Modules.Match3;
using Quenlith;
using Quenlith.Match3;
using Quenlith.Story;
using Quenlith.Tutorial;

namespace Stage.Tests;

/// <summary>Wherever a new player's way to her first star is interrupted, she gets there, and the back key and the play button work.</summary>
public class GuidedRunTest : GameTest
{
    const int MostSteps = 120;

    /// <summary>The first answer, the choice that she can't pay, and a lesson in the level, among others.</summary>
    const int SampleStride = 4;

    static readonly Dictionary<string, Action<Player>> interruptions = new()
    {
        ["killed"] = player => player.Kill(),
        ["minimised"] = player =>
        {
            player.SetMinimised(true);
            player.Wait(5);
            player.SetMinimised(false);
        },
        ["minimised and killed"] = player =>
        {
            player.SetMinimised(true);
            player.Kill();
        },
        ["back key"] = player => player.PressKey(Key.Escape),
    };

    public static TheoryData<string> Interruptions => [.. interruptions.Keys];

    [Fact]
    public void KilledAtSomeStepsNobodyIsStuck() => InterruptSteps("minimised and killed", SampleStride);

    [Theory(Explicit = true)]
    [MemberData(nameof(Interruptions))]
    public void InterruptedAtAnyStepNobodyIsStuck(string interruption) => InterruptSteps(interruption, stride: 1);

    static void InterruptSteps(string interruption, int stride)
    {
        var steps = int.MaxValue;
        for (var step = 0; step < steps; step += stride)
        {
            var failure = Record.Exception(() => steps = Math.Min(steps, Play(step, interruptions[interruption])));
            Assert.True(failure is null, $"{interruption} at step {step}: {failure?.Message} {Rest.LoadedScenes}");
        }
    }

    /// <summary>Gives the number of steps that it took.</summary>
    static int Play(int interruptedStep, Action<Player> interrupt)
    {
        using var game = new RunningGame(new PlayOptions(), renderer: null);
        var player = new Player(game, renderer: null, shots: "");
        game.Start();
        var step = 0;
        for (; !IsBackWithHerStar(player, game); step++)
        {
            Assert.True(step < MostSteps, "she never gets her star.");
            if (step == interruptedStep)
                interrupt(player);
            else
                GoOn(player);
        }

        player.PressKey(Key.Escape);
        player.AwaitScene(ScenesNames.UiPopups.SettingsPopupScene);
        player.Wait(1);
        player.PressKey(Key.Escape);
        player.Wait(1);
        Tap(player, StoryGameScreen.Active!.BottomBar.PlayMatch3Button!);
        player.AwaitScene(ScenesNames.UiPopups.StartMatch3PopupScene);
        return step;
    }

    /// <summary>Lets the game settle first.</summary>
    static bool IsBackWithHerStar(Player player, RunningGame game)
    {
        player.Wait(2);
        game.Await(() => GameManager.Instance.HasStarted && InterfaceSwitch.IsOn && !ApplicationManager.Instance.IsLoading,
            () => "input stays locked.");
        return StatisticsManager.GetLevelNumber() > 1 && StoryGameScreen.Active?.AnswerPanel.OptionButtons[0].IsShow == true;
    }

    /// <summary>One step as a player takes it: where a pointer shows, or else the obvious one.</summary>
    static void GoOn(Player player)
    {
        if (Pupil.IsAnythingShown)
            player.Pupil.Follow();
        else if (Scenes.IsLoaded(ScenesNames.UiPopups.Match3WinPopup))
            player.Press("Continue");
        else if (UiManager.Instance.ActivePopups is [.., StartMatch3Popup offer])
            Tap(player, offer.startLevelButton);
        else if (UiManager.Instance.ActivePopups is [.., IClosable])
            player.PressKey(Key.Escape);
        else if (DirectLevel.IsPlayable && Match3Manager.Instance.State == GameFlowState.InProcess)
            PlayLevel(player);
        else if (StoryGameScreen.Active?.AnswerPanel.OptionButtons[0] is { IsShow: true } answer)
            Tap(player, answer);
        else
            player.Tap(Screen.Width / 2f, Screen.Height / 2f);
    }

    /// <summary>The moves behind the lessons show nothing new, so the level is then counted as won.</summary>
    static void PlayLevel(Player player)
    {
        if (Match3TutorialManager.Instance.IsAnyTutorialDue || Match3Manager.Instance.MovesMake < 3)
            player.PlayMoves(1);
        else
            DirectLevel.StartFinale();
    }

    static void Tap(Player player, Component control)
    {
        var point = Picking.PointOf(control.Owner);
        player.Tap(point.X, Screen.Height - point.Y);
    }
}
