using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Platform;
using Engine.Touch;
using Modules.Singletons;

namespace Quenlith;

/// <summary>
/// The hidden switch of the debug panels: the second mouse button, or several quick taps in a corner. Debug builds only.
/// </summary>
public class CustomGUI : SingletonComponent<CustomGUI>
{
    static readonly Static<Action?> onDebugGUI = new(() => null);
    static readonly Static<bool> needShowDebugGui = new(() => false);

    /// <summary>Whether the game ignores touches while the panels are shown.</summary>
    public bool shouldStopTouches;

    public int clicksCount = 5;

    /// <summary>The time in which all clicks must come.</summary>
    public float secondsForClicks = 2;

    /// <summary>The corners of the area to click in, in fractions of the screen from its lower left.</summary>
    public Vector2 clicksRectMinRelativePosition;
    public Vector2 clicksRectMaxRelativePosition;

    /// <summary>The times of the last clicks, as a ring buffer.</summary>
    double[] clickTimes = [];
    int clickTimesIndex;

    /// <summary>Whether the gesture is still held and has already toggled the overlay.</summary>
    bool needShowDebugSwitch;

    /// <summary>Raised every frame while the overlay is on; subscribers draw their panels.</summary>
    public static event Action OnDebugGUI
    {
        add => onDebugGUI.Value += value;
        remove => onDebugGUI.Value -= value;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Application.IsDebug)
        {
            clickTimes = new double[clicksCount];
            ForgetClicks();
            return;
        }

        Enabled = false;
        this.Destroy();
    }

    protected override void OnFrame(float deltaTime)
    {
        if (Finger.WentDown && ClickRect.Contains(Finger.Point))
        {
            clickTimes[clickTimesIndex] = Time.RealNow;
            clickTimesIndex = (clickTimesIndex + 1) % clickTimes.Length;
        }

        var isSwitching = Finger.SecondButtonWentDown || clickTimes.Min() >= Time.RealNow - secondsForClicks;
        if (isSwitching && !needShowDebugSwitch)
        {
            needShowDebugGui.Value = !needShowDebugGui.Value;
            ForgetClicks();
        }

        needShowDebugSwitch = isSwitching;
        if (needShowDebugGui.Value && shouldStopTouches)
            Input.Clear();
    }

    protected override void OnDebugPanel()
    {
        if (needShowDebugGui.Value)
            Listeners.Call(onDebugGUI.Value, this, static listener => listener());
    }

    Rect ClickRect => new(clicksRectMinRelativePosition * Size, clicksRectMaxRelativePosition * Size);

    static Vector2 Size => new(Screen.Width, Screen.Height);

    void ForgetClicks() => Array.Fill(clickTimes, double.MinValue);
}
