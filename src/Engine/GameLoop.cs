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
/// Advances the game one frame at a time. The window, tests and tools all call it, so the order of a frame is the same everywhere.
/// </summary>
public static class GameLoop
{
    /// <summary>The length of every frame.</summary>
    public const float StepSeconds = 1f / 60;

    /// <summary>The rounding error, in seconds, below which a remaining time counts as zero.</summary>
    internal const double Tolerance = 1e-5;

    static readonly Static<bool> waitsForLoads = new(() => true);
    static readonly Static<bool> isInFrame = new(() => false);
    static readonly Static<bool> isQuitting = new(() => false);
    static readonly Static<bool> hasEnded = new(() => false);

    /// <summary>Whether a frame blocks on background loads, which makes runs deterministic. Off when there is a window.</summary>
    public static bool WaitsForLoads
    {
        get => waitsForLoads.Value;
        set => waitsForLoads.Value = value;
    }

    /// <summary>The game has been asked to close.</summary>
    public static bool IsQuitting => isQuitting.Value;

    /// <summary>Opens the first scene.</summary>
    /// <exception cref="IOException">The player's preferences exist but can't be read.</exception>
    public static void Start(string mainScene)
    {
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;

        // Opened later, unreadable preferences would fail in every component that uses them, and the game would never finish loading.
        _ = Preferences.Current;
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

    /// <summary>
    /// Reports that the window was minimised or restored. Calls posted in response run at once, since the next frame may be far
    /// off.
    /// </summary>
    public static void SetPaused(bool isPaused)
    {
        HookLists.Notify(Hook.Pause, component => component.CallPause(isPaused));
        MainThread.RunPosted();
    }

    public static void SetFocus(bool hasFocus) => HookLists.Notify(Hook.Focus, component => component.CallFocus(hasFocus));

    /// <summary>Quits after the current frame: the quit hooks run while everything is alive, then all scenes are destroyed.</summary>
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
        Preferences.RetryFailedSave();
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
        Canvases.FitToCameras();
        Layouts.Settle();
        Visibility.Update();
        Screen.Painter?.PaintFrame();
        Routines.AdvanceFrameEnd();
        DestroyQueue.Flush();
    }

    static void End()
    {
        if (hasEnded.Value)
            return;

        hasEnded.Value = true;
        HookLists.Notify(Hook.Quit, static component => component.CallQuit());
        foreach (var scene in Scenes.Loaded.Reverse().ToArray())
            scene.End();
        DestroyQueue.Flush();
        Preferences.SaveCurrent();
    }
}
