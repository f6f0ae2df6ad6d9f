namespace Engine.Touch;

/// <summary>
/// Recognises one way of touching its object: the rectangle of a graphic, or a <see cref="BoxCollider"/>. Reports carry points
/// of the screen. Several on one object recognise independently of each other.
/// </summary>
public abstract class Gesture : Component
{
    /// <summary>It follows the present touch.</summary>
    internal bool IsFollowing { get; private set; }

    /// <summary>Reports nothing more until the finger is lifted and comes again.</summary>
    public void Cancel() => IsFollowing = false;

    internal void Follow() => IsFollowing = true;

    /// <summary>The finger went down. By now all gestures of the object follow it.</summary>
    internal virtual void Begin(Contact contact) { }

    internal virtual void Move(Contact contact) { }

    internal virtual void End(Contact contact) { }

    private protected override void OnSwitched() => Cancel();
}
