namespace Engine.Touch;

/// <summary>A component that follows a finger which was put on its object or on one below.</summary>
public interface IDragReceiver
{
    /// <summary>A finger went down there. It may become a drag.</summary>
    void OnTouched(Contact contact);

    /// <summary>The finger has left the place where it went down. False leaves it to the next one further up.</summary>
    bool OnDragStarted(Contact contact);

    void OnDragged(Contact contact);

    void OnDragEnded(Contact contact);
}
