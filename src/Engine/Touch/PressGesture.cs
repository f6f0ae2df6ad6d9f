using System.Numerics;

namespace Engine.Touch;

/// <summary>Reports a finger as soon as it goes down, before any other gesture reports anything.</summary>
public sealed class PressGesture : Gesture
{
    public event Action<Vector2>? Pressed;

    internal override void Begin(Contact contact) => Listeners.Call(Pressed, this, listener => listener(contact.Point));
}
