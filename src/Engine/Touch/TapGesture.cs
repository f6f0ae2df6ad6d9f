using System.Numerics;

namespace Engine.Touch;

/// <summary>Reports a tap: a short touch that hardly moves.</summary>
public sealed class TapGesture : Gesture
{
    /// <summary>The longest tap, in unscaled seconds.</summary>
    public float timeLimit = 0.5f;

    /// <summary>The farthest that a tap may move, in screen units.</summary>
    public float distanceLimit = 60;

    public event Action<Vector2>? Tapped;

    internal override void Move(Contact contact)
    {
        if (contact.Distance > distanceLimit)
            Cancel();
    }

    internal override void End(Contact contact)
    {
        if (contact.Age <= timeLimit)
            Listeners.Call(Tapped, this, listener => listener(contact.Point));
    }
}
