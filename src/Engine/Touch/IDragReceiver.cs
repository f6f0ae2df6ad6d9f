namespace Engine.Touch;

/// <summary>A component that handles drags that start on its object or a descendant.</summary>
public interface IDragReceiver
{
    /// <summary>Called at the press, which may become a drag.</summary>
    void OnTouched(Contact contact);

    /// <summary>The finger has moved beyond the drag threshold. Return false to pass the drag to an ancestor.</summary>
    bool OnDragStarted(Contact contact);

    void OnDragged(Contact contact);

    void OnDragEnded(Contact contact);
}
