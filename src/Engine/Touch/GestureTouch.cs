namespace Engine.Touch;

/// <summary>Dispatches one touch to the gestures of one object.</summary>
sealed class GestureTouch(Contact contact)
{
    readonly Gesture[] gestures = GestureSwitch.IsOn ? Find(contact.Hit) : [];

    internal void Begin()
    {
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

    /// <summary>Those of the nearest object that has any, unless something nearer takes the press for itself.</summary>
    static Gesture[] Find(SceneObject? hit)
    {
        for (var place = hit?.Transform; place is not null; place = place.Parent)
        {
            if (Receivers.On<Gesture>(place.Owner) is not null)
                return [.. place.Owner.FindAll<Gesture>().Where(static gesture => gesture.IsActive)];
            if (Receivers.On<IPressReceiver>(place.Owner) is not null)
                break;
        }

        return [];
    }

    void Dispatch(Action<Gesture, Contact> call)
    {
        foreach (var gesture in gestures)
            if (gesture.IsFollowing)
                call(gesture, contact);
    }
}
