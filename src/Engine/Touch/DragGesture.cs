using System.Numerics;

namespace Engine.Touch;

/// <summary>Reports every move of a touch once it has crossed the drag threshold.</summary>
public sealed class DragGesture : Gesture
{
    /// <summary>The distance in screen units at which the drag begins.</summary>
    public float threshold = 60;

    bool isDragging;

    /// <summary>Raised with the current screen point.</summary>
    public event Action<Vector2>? Dragged;

    internal override void Begin(Contact contact) => isDragging = false;

    internal override void Move(Contact contact)
    {
        isDragging |= contact.Distance > threshold;
        if (isDragging)
            Listeners.Call(Dragged, this, listener => listener(contact.Point));
    }
}
