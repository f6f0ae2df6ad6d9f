/*
 * Finds the gestures for a touch once, at construction, and passes the press, moves and release to
 * those still following. If GestureSwitch is off at the press, the list stays empty for the whole
 * touch.
 */
namespace Engine.Touch;

/// <summary>Dispatches one touch to the gestures of one object.</summary>
sealed class GestureTouch(Contact contact)
{
    readonly Gesture[] gestures = GestureSwitch.IsOn ? Find(contact.Hit) : [];

    internal void Begin()
    {
        // All follow before the first Begin call, so a gesture cancelled during that dispatch
        // isn't revived.
        foreach (var gesture in gestures)
            gesture.Follow();
        Dispatch(static (gesture, contact) => gesture.Begin(contact));
    }

    internal void Move() => Dispatch(static (gesture, contact) => gesture.Move(contact));

    internal void End()
    {
        Dispatch(static (gesture, contact) => gesture.End(contact));
        Cancel();
    }

    internal void Cancel()
    {
        foreach (var gesture in gestures)
            gesture.Cancel();
    }

    /// <summary>The gestures of the nearest ancestor that has any, unless a nearer press receiver takes the touch.</summary>
    static Gesture[] Find(SceneObject? hit)
    {
        for (var node = hit?.Transform; node is not null; node = node.Parent)
        {
            // Gestures are checked before press receivers, so they win on the same object.
            if (Receivers.On<Gesture>(node.Owner) is not null)
                return [.. node.Owner.FindAll<Gesture>().Where(static gesture => gesture.IsActive)];
            if (Receivers.On<IPressReceiver>(node.Owner) is not null)
                break;
        }

        return [];
    }

    void Dispatch(Action<Gesture, Contact> call)
    {
        // Both conditions are checked before each call, so a handler can stop the gestures after
        // it.
        foreach (var gesture in gestures)
            if (gesture.IsFollowing && GestureSwitch.IsOn)
                call(gesture, contact);
    }
}
