using System.Numerics;

namespace Engine.Touch;

/// <summary>Reports a touch as soon as it begins, before any other gesture does.</summary>
public sealed class PressGesture : Gesture
{
    public event Action<Vector2>? Pressed;

    internal override void Begin(Contact contact) => Listeners.Call(Pressed, this, listener => listener(contact.Point));
}
