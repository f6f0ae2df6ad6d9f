using System.Numerics;

namespace Engine.Touch;

/// <summary>Reports a finger that is lifted soon and near to where it went down.</summary>
public sealed class TapGesture : Gesture
{
    /// <summary>Seconds that it may stay, whatever the time scale.</summary>
    public float timeLimit = 0.5f;

    /// <summary>Units of the screen that it may stray.</summary>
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
