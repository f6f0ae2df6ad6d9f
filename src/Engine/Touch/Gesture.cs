namespace Engine.Touch;

/// <summary>
/// Base of gesture recognizers, for an object with a graphic or a <see cref="BoxCollider"/>. Their events carry screen points. Several
/// on one object work independently.
/// </summary>
public abstract class Gesture : Component
{
    /// <summary>Whether it is tracking the current touch.</summary>
    internal bool IsFollowing { get; private set; }

    /// <summary>Ignores the rest of the current touch.</summary>
    public void Cancel() => IsFollowing = false;

    internal void Follow() => IsFollowing = true;

    /// <summary>Called at the press, after all gestures of the object have started tracking it.</summary>
    internal virtual void Begin(Contact contact) { }

    internal virtual void Move(Contact contact) { }

    internal virtual void End(Contact contact) { }

    private protected override void OnSwitched() => Cancel();
}
