namespace Engine.Touch;

/// <summary>A component that is written into. It takes the keyboard by making itself <see cref="Keys.Receiver"/>.</summary>
public interface ITextReceiver
{
    void OnTyped(string text);

    void OnKey(Key key);

    /// <summary>The keyboard has gone to somebody else or to nobody.</summary>
    void OnTypingEnded();
}
