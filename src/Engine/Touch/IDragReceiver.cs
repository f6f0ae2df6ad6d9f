namespace Engine.Touch;

/// <summary>A component that follows a finger which was put on its object or on one below.</summary>
public interface IDragReceiver
{
    /// <summary>A finger went down there. It may become a drag.</summary>
    void OnTouched(Contact contact);

    /// <summary>The finger has moved beyond the drag threshold. Return false to pass the drag to an ancestor.</summary>
    bool OnDragStarted(Contact contact);

    void OnDragged(Contact contact);

    void OnDragEnded(Contact contact);
}
