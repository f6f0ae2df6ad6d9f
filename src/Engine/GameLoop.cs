using System.Globalization;
using Engine.Debugging;
using Engine.Drawing;
using Engine.Interface;
using Engine.Platform;
using Engine.Sound;
using Engine.Touch;
using Engine.Tweens;

namespace Engine;

/// <summary>
/// Moves the game on by one frame at a time. The window calls it, and so do tests and tools, thousands of times a second:
/// the order is the same.
/// </summary>
public static class GameLoop
{
    /// <summary>The length of every frame.</summary>
    public const float StepSeconds = 1f / 60;

    /// <summary>Seconds that steps of floats may leave of a time that is over.</summary>
    internal const double Tolerance = 1e-5;

    static readonly Static<bool> waitsForLoads = new(() => true);
    static readonly Static<bool> isInFrame = new(() => false);
    static readonly Static<bool> isQuitting = new(() => false);
    static readonly Static<bool> isOver = new(() => false);

    /// <summary>Waits for loading in the background, so that a run gives the same every time. Off where there is a window.</summary>
    public static bool WaitsForLoads
    {
        get => waitsForLoads.Value;
        set => waitsForLoads.Value = value;
    }

    /// <summary>The game has been asked to close.</summary>
    public static bool IsQuitting => isQuitting.Value;

    /// <summary>Opens the first scene.</summary>
    public static void Start(string mainScene)
    {
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        Scenes.OpenMain(mainScene);
    }

    /// <summary>Runs one frame.</summary>
    public static void Step(float seconds = StepSeconds)
    {
        isInFrame.Value = true;
        try
        {
            RunFrame(seconds);
        }
        finally
        {
            isInFrame.Value = false;
        }

        if (IsQuitting)
            End();
    }

    /// <summary>The window was minimised or restored. What is posted in answer runs now: there may be no frame for long.</summary>
    public static void SetPaused(bool isPaused)
    {
        HookLists.Notify(Hook.Pause, component => component.CallPause(isPaused));
        MainThread.RunPosted();
    }

    public static void SetFocus(bool hasFocus) => HookLists.Notify(Hook.Focus, component => component.CallFocus(hasFocus));

    /// <summary>
    /// Closes the game, when the present frame is through: everybody hears of it while all are alive, then everything ends.
    /// </summary>
    public static void Quit()
    {
        isQuitting.Value = true;
        if (!isInFrame.Value)
            End();
    }

    static void RunFrame(float seconds)
    {
        if (WaitsForLoads)
            Transfers.KeepPace(seconds);
        Time.BeginFrame();
        ImmediateDraws.Requests.Clear();
        MainThread.RunPosted();
        Input.DispatchEvents();
        Time.Advance(seconds);
        Mixer.Main.Advance(seconds);
        Operations.Finish(WaitsForLoads);

        var hooks = HookLists.Current;
        hooks.Start();
        if (Time.Delta > 0)
            hooks.fixedStep.Run(Time.Delta);
        hooks.frame.Run(Time.Delta);
        Routines.Advance();
        RunningTweens.Advance();
        hooks.afterFrame.Run(Time.Delta);
        foreach (var stage in hooks.animated)
            stage.Run(Time.Delta);
        DebugPanel.Refresh(hooks.debugPanel);
        DestroyQueue.Flush();
        Canvases.Place();
        Layouts.Settle();
        Visibility.Update();
        Screen.Painter?.PaintFrame();
        Routines.AdvanceFrameEnd();
        DestroyQueue.Flush();
    }

    static void End()
    {
        if (isOver.Value)
            return;

        isOver.Value = true;
        HookLists.Notify(Hook.Quit, static component => component.CallQuit());
        foreach (var scene in Scenes.Loaded.Reverse().ToArray())
            scene.End();
        DestroyQueue.Flush();
        Preferences.SaveCurrent();
    }
}
