namespace Engine.Touch;

/// <summary>A component that handles presses on its object, or on a descendant that doesn't handle them.</summary>
public interface IPressReceiver
{
    void OnPressed(Contact contact);

    /// <summary>The finger was lifted or the press was cancelled; in that case <see cref="Contact.Below"/> is null.</summary>
    void OnReleased(Contact contact);
}
