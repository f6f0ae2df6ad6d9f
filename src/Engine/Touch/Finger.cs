using System.Numerics;

namespace Engine.Touch;

/// <summary>The state of the single pointer, finger or mouse, in this frame.</summary>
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

    /// <summary>Its current or last screen point, from the lower left.</summary>
    public static Vector2 Point => state.Value.point;

    /// <summary>Whether it is down, or was during this frame.</summary>
    public static bool IsDown => state.Value.isDown || WentDown;

    public static bool WentDown => state.Value.wentDown;

    public static bool WentUp => state.Value.wentUp;

    /// <summary>Whether the right mouse button, which opens the debug tools, was pressed in this frame.</summary>
    public static bool SecondButtonWentDown => state.Value.secondWentDown;

    internal static void BeginFrame()
    {
        var current = state.Value;
        current.wentDown = current.wentUp = current.secondWentDown = false;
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
