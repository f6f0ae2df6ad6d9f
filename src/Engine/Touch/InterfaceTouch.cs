namespace Engine.Touch;

/// <summary>Dispatches one touch to the interface, as either a press or a drag.</summary>
sealed class InterfaceTouch(Contact contact)
{
    /// <summary>The distance beyond which a press becomes a drag.</summary>
    const float DragDistance = 30;

    IPressReceiver? pressed;
    IDragReceiver? dragged;
    bool isDecided;

    /// <summary>The pressed receiver, which is the only one that can be hovered during the touch.</summary>
    internal object? Pressed => pressed;

    internal void Begin()
    {
        if (!InterfaceSwitch.IsOn)
        {
            Cancel();
            return;
        }

        if (Keys.Receiver is Component focused && contact.Hit?.Transform.IsDescendantOf(focused.Transform) != true)
            Keys.Receiver = null;
        for (var node = contact.Hit?.Transform; node is not null; node = node.Parent)
            Receivers.Call(Receivers.On<IDragReceiver>(node.Owner), contact, static (receiver, contact) => receiver.OnTouched(contact));
        if (contact.IsCancelled)
            return;

        pressed = Receivers.Nearest<IPressReceiver>(contact.Hit);
        Receivers.Call(pressed, contact, static (receiver, contact) => receiver.OnPressed(contact));
    }

    internal void Move()
    {
        if (!isDecided && contact.Distance > DragDistance)
            Decide();
        if (Receivers.IsOn(dragged))
            Receivers.Call(dragged, contact, static (receiver, contact) => receiver.OnDragged(contact));
    }

    internal void End()
    {
        isDecided = true;
        Release();
        EndDrag();
    }

    internal void Cancel()
    {
        contact.Cancel();
        End();
    }

    /// <summary>Offers the drag to the nearest receiver that accepts it. A press on another receiver is cancelled.</summary>
    void Decide()
    {
        isDecided = true;
        contact.DragStart = contact.Start + (contact.Point - contact.Start) * (DragDistance / contact.Distance);
        for (var node = contact.Hit?.Transform; node is not null && dragged is null; node = node.Parent)
            if (Receivers.On<IDragReceiver>(node.Owner) is { } receiver)
                Receivers.Call(receiver, contact, (receiver, contact) => dragged = receiver.OnDragStarted(contact) ? receiver : null);
        if (dragged is null || dragged == pressed)
            return;

        contact.Cancel();
        Release();
        Touches.CancelGestures();
    }

    void Release()
    {
        var receiver = pressed;
        pressed = null;
        Receivers.Call(receiver, contact, static (receiver, contact) => receiver.OnReleased(contact));
    }

    void EndDrag()
    {
        var receiver = dragged;
        dragged = null;
        Receivers.Call(receiver, contact, static (receiver, contact) => receiver.OnDragEnded(contact));
    }
}
