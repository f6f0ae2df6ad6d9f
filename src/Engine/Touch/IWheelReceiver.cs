using System.Numerics;

namespace Engine.Touch;

/// <summary>A component that turns with the mouse wheel while the mouse is over its object or one below.</summary>
public interface IWheelReceiver
{
    /// <summary>False leaves it to the next one further up.</summary>
    bool OnWheel(Vector2 notches);
}
