using Engine;
using Engine.Touch;
using Modules.Story;
using Quenlith;
using Stage.Journeys;

namespace Stage.Tests;

/// <summary>
/// Whatever locks the interface or covers the screen must end by itself while the game is paused. A popup that pauses the game can open
/// at that moment, and would never answer a touch.
/// </summary>
public class PausedJourneyTest : GameTest
{
    /// <summary>The longest that input may stay locked or the screen covered, in seconds.</summary>
    const float Patience = 15;

    /// <summary>The game is paused as soon as input is locked or a cover is up, until both are over.</summary>
    [Fact]
    public void EveryInputLockAndCoverEndsInAPausedGame()
    {
        using var game = new RunningGame(new PlayOptions(), renderer: null);
        var secondsHeld = 0f;
        game.Stepped += () =>
        {
            if (GameManager.InstanceIfExist is not { HasStarted: true } manager)
                return;

            var isHeld = !InterfaceSwitch.IsOn || Scenes.FindAll<UiTransition>().Exists(static cover => cover.IsCovering);
            manager.PauseGame(isHeld, this);
            secondsHeld = isHeld ? secondsHeld + GameLoop.StepSeconds : 0;
            if (secondsHeld > Patience)
                throw new ScriptException("an input lock or a cover waits for game time.");
        };

        Assert.Null(new Journey(game, seed: 1).Play(lastLevel: 3).Fault);
    }
}
