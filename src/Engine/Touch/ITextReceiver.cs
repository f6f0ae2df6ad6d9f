namespace Engine.Touch;

/// <summary>A component that takes keyboard input while it is <see cref="Keys.Receiver"/>.</summary>
public interface ITextReceiver
{
    void OnTyped(string text);

    void OnKey(Key key);

    /// <summary>It has lost the keyboard focus.</summary>
    void OnTypingEnded();
}
