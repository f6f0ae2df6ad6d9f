using System.Numerics;

namespace Engine.Touch;

/// <summary>
/// What the player does, told by the window, by a script or by a test. The next frame begins with it, in its order, so that
/// a finger which comes and goes within one frame still counts. Points are those of the screen, from the lower left.
/// </summary>
public static class Input
{
    static readonly Static<List<Action>> waiting = new(() => []);

    /// <summary>A finger touches the screen, or the mouse button goes down.</summary>
    public static void Press(Vector2 point) => waiting.Value.Add(() => Finger.Press(point));

    /// <summary>The finger moves, or a mouse without its button.</summary>
    public static void MoveTo(Vector2 point) => waiting.Value.Add(() => Finger.MoveTo(point));

    /// <summary>The finger leaves the screen where it is.</summary>
    public static void Lift() => waiting.Value.Add(Finger.Lift);

    /// <summary>The mouse's second button goes down.</summary>
    public static void PressSecondButton() => waiting.Value.Add(Finger.PressSecondButton);

    /// <summary>The mouse wheel turns by so many notches: to the right, and up.</summary>
    public static void Scroll(Vector2 notches) => waiting.Value.Add(() => Touches.Scroll(Finger.Point, notches));

    /// <summary>A key goes down, or is held so long that it repeats itself.</summary>
    public static void Press(Key key, bool isRepeated = false) => waiting.Value.Add(() => Keys.Press(key, isRepeated));

    /// <summary>Characters are typed.</summary>
    public static void Type(string text) => waiting.Value.Add(() => Keys.Type(text));

    /// <summary>Forgets what went down in this frame and what waits. A press in progress leads to nothing.</summary>
    public static void Clear()
    {
        waiting.Value.Clear();
        Finger.Clear();
        Keys.Clear();
    }

    /// <summary>Lets the game hear everything that has happened since the last frame.</summary>
    internal static void DispatchEvents()
    {
        Finger.BeginFrame();
        Keys.Clear();
        var events = waiting.Value;
        for (var i = 0; i < events.Count; i++)
            Dispatch(events[i]);
        events.Clear();
        Dispatch(Touches.Hover);
    }

    static void Dispatch(Action happened)
    {
        try
        {
            happened();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "Answering the player");
        }
    }
}
