using System.Numerics;

namespace Engine.Touch;

/// <summary>The one finger, which is also the mouse, as it is in this frame.</summary>
public static class Finger
{
    sealed class State
    {
        internal Vector2 point;
        internal bool isDown;
        internal bool wentDown;
        internal bool wentUp;
        internal bool secondWentDown;
    }

    static readonly Static<State> state = new(() => new State());

    /// <summary>Where it is or was last, in points of the screen from the lower left.</summary>
    public static Vector2 Point => state.Value.point;

    /// <summary>It is on the screen, or was for a part of this frame.</summary>
    public static bool IsDown => state.Value.isDown || WentDown;

    public static bool WentDown => state.Value.wentDown;

    public static bool WentUp => state.Value.wentUp;

    /// <summary>The mouse's second button, which opens the tools for debugging.</summary>
    public static bool SecondButtonWentDown => state.Value.secondWentDown;

    internal static void BeginFrame()
    {
        var now = state.Value;
        now.wentDown = now.wentUp = now.secondWentDown = false;
    }

    internal static void Press(Vector2 point)
    {
        Lift();
        state.Value.point = point;
        state.Value.isDown = true;
        state.Value.wentDown = true;
        Touches.Begin(point);
    }

    internal static void MoveTo(Vector2 point)
    {
        if (state.Value.isDown && state.Value.point == point)
            return;

        state.Value.point = point;
        Touches.Move(point, isMouse: !state.Value.isDown);
    }

    internal static void Lift()
    {
        if (!state.Value.isDown)
            return;

        state.Value.isDown = false;
        state.Value.wentUp = true;
        Touches.End();
    }

    internal static void PressSecondButton() => state.Value.secondWentDown = true;

    internal static void Clear()
    {
        BeginFrame();
        state.Value.isDown = false;
        Touches.Cancel();
    }
}
