using System.Numerics;

namespace Engine.Touch;

/// <summary>Reports every move of a finger from the moment on when it has left the place where it went down.</summary>
public sealed class DragGesture : Gesture
{
    /// <summary>Units of the screen that it must have moved to begin.</summary>
    public float threshold = 60;

    bool isDragging;

    /// <summary>Carries the point where the finger is.</summary>
    public event Action<Vector2>? Dragged;

    internal override void Begin(Contact contact) => isDragging = false;

    internal override void Move(Contact contact)
    {
        isDragging |= contact.Distance > threshold;
        if (isDragging)
            Listeners.Call(Dragged, this, listener => listener(contact.Point));
    }
}
