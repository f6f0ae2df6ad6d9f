using System.Numerics;

namespace Engine.Touch;

/// <summary>A component that turns with the mouse wheel while the mouse is over its object or one below.</summary>
public interface IWheelReceiver
{
    /// <summary>Return false to pass the event to an ancestor.</summary>
    bool OnWheel(Vector2 notches);
}
