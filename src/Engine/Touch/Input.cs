using System.Numerics;

namespace Engine.Touch;

/// <summary>
/// The queue of input events from the window, a script or a test. They are dispatched in order at the start of the next frame, so a
/// press and release within one frame still count. Points are in screen units from the lower left.
/// </summary>
public static class Input
{
    static readonly Static<List<Action>> waiting = new(() => []);

    /// <summary>A finger touches the screen, or the mouse button goes down.</summary>
    public static void Press(Vector2 point) => waiting.Value.Add(() => Finger.Press(point));

    /// <summary>The finger or the mouse moves.</summary>
    public static void MoveTo(Vector2 point) => waiting.Value.Add(() => Finger.MoveTo(point));

    /// <summary>The finger is lifted, or the mouse button is released.</summary>
    public static void Lift() => waiting.Value.Add(Finger.Lift);

    /// <summary>The right mouse button goes down.</summary>
    public static void PressSecondButton() => waiting.Value.Add(Finger.PressSecondButton);

    /// <summary>The mouse wheel turns; positive notches are to the right and up.</summary>
    public static void Scroll(Vector2 notches) => waiting.Value.Add(() => Touches.Scroll(Finger.Point, notches));

    /// <summary>A key goes down or auto-repeats.</summary>
    public static void Press(Key key, bool isRepeated = false) => waiting.Value.Add(() => Keys.Press(key, isRepeated));

    /// <summary>Characters are typed.</summary>
    public static void Type(string text) => waiting.Value.Add(() => Keys.Type(text));

    /// <summary>Clears this frame's input and the queue, and cancels a press in progress.</summary>
    public static void Clear()
    {
        waiting.Value.Clear();
        Finger.Clear();
        Keys.Clear();
    }

    /// <summary>Dispatches the events queued since the last frame.</summary>
    internal static void DispatchEvents()
    {
        Finger.BeginFrame();
        Keys.Clear();
        if (!GestureSwitch.IsOn)
            Touches.CancelGestures();
        var events = waiting.Value;
        for (var i = 0; i < events.Count; i++)
            Dispatch(events[i]);
        events.Clear();
        Dispatch(Touches.Hover);
    }

    static void Dispatch(Action inputEvent)
    {
        try
        {
            inputEvent();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "Handling an input event");
        }
    }
}
