namespace Engine.Touch;

/// <summary>A component that answers to a finger on its object, or on one below that doesn't answer itself.</summary>
public interface IPressReceiver
{
    void OnPressed(Contact contact);

    /// <summary>The finger was lifted, or the press came to nothing: then nothing is <see cref="Contact.Below"/>.</summary>
    void OnReleased(Contact contact);
}
