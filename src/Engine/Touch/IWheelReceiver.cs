using System.Numerics;

namespace Engine.Touch;

/// <summary>A component that handles the mouse wheel over its object or a descendant.</summary>
public interface IWheelReceiver
{
    /// <summary>Return false to pass the event to an ancestor.</summary>
    bool OnWheel(Vector2 notches);
}
