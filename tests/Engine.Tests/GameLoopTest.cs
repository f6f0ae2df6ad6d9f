/*
 * Drives the loop through focus, pause, quitting and changes of the time scale, and reads the
 * order and the numbers from the shared notes. Listener and Clock write into the test's list,
 * which has to be handed to them before their first callback.
 */
using Engine.Platform;

namespace Engine.Tests;

/// <summary>What the window tells the game, and the end.</summary>
public class GameLoopTest : WitnessTest
{
    [Fact]
    public void NewsOfTheWindowReachThoseThatAreOn()
    {
        var listener = new SceneObject("radio").Add<Listener>();
        listener.notes = notes;
        GameLoop.SetFocus(false);
        MainThread.Post(() => notes.Add("posted"));
        // No step runs in this test, so pausing itself must carry out what was posted, after the
        // components have been told.
        GameLoop.SetPaused(true);
        Assert.Equal("focus:False pause:True posted", Notes());

        listener.Enabled = false;
        GameLoop.SetPaused(false);
        Assert.Equal("", Notes());
    }

    [Fact]
    public void TheGameClosesAfterTheFrameWithEverybodyAliveAndSavesLast()
    {
        Scenes.Register("room", () => new SceneObject("guest").Add<Witness>().actions["destroyed"] =
            _ => Preferences.Current.SetInt("visits", 1));
        Scenes.Load("room");
        new SceneObject("radio").Add<Listener>().notes = notes;
        Step();
        Notes();

        new SceneObject("door").Add<Witness>().actions["frame"] = _ =>
        {
            // Quitting does not break off the frame: "closing" is still noted, and the end comes
            // after it.
            GameLoop.Quit();
            notes.Add("closing");
        };
        Step();
        // A second call after the end must add no further notes.
        GameLoop.Quit();

        Assert.Equal("door.created door.enabled door.started guest.frame door.frame closing quit:True "
            + "guest.disabled guest.destroyed door.disabled door.destroyed", Notes());
        // Reads the file afresh. The value was set while the guest was being destroyed, so it is
        // there only if saving comes after that.
        Assert.Equal(1, new Preferences(Path.Combine(folder, "preferences")).GetInt("visits"));
    }

    [Fact]
    public void WhileTheTimeStandsFramesGoOnWithoutAFixedStep()
    {
        new SceneObject("clock").Add<Clock>().notes = notes;
        Step();
        Time.Scale = 0;
        Step();
        Time.Scale = 1000;
        Step();

        // A frame lasts 1/60 second. At scale 1000 that would be 16.67, but 1.67 arrives, in one
        // fixed step instead of many. Time.Now is 0.0167 + 0 + 1.667 = 1.683, while RealNow counts
        // three plain frames, 0.05.
        Assert.Equal("fixed 0.02 frame 0.02 frame 0.00 fixed 1.67 frame 1.67", Notes());
        Assert.Equal((1.683, 0.05), (Math.Round(Time.Now, 3), Math.Round(Time.RealNow, 3)));
    }

    sealed class Clock : Component
    {
        public List<string> notes = null!;

        protected override void OnFixedStep(float deltaTime) => notes.Add($"fixed {deltaTime:0.00}");

        protected override void OnFrame(float deltaTime) => notes.Add($"frame {deltaTime:0.00}");
    }

    sealed class Listener : Component
    {
        public List<string> notes = null!;

        protected override void OnPause(bool isPaused) => notes.Add($"pause:{isPaused}");

        protected override void OnFocus(bool hasFocus) => notes.Add($"focus:{hasFocus}");

        /// <summary>
        /// Tells whether a witness can still be found alive at this moment, that is, before the
        /// objects are destroyed.
        /// </summary>
        protected override void OnQuit() => notes.Add($"quit:{Scenes.FindFirst<Witness>().IsAlive()}");
    }
}
