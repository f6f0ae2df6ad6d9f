namespace Engine.Touch;

/// <summary>The keyboard. Typed input goes to the component with the focus.</summary>
public static class Keys
{
    static readonly Static<HashSet<Key>> down = new(() => []);
    static readonly Static<ITextReceiver?> receiver = new(() => null);

    /// <summary>The component with the keyboard focus, or null.</summary>
    public static ITextReceiver? Receiver
    {
        get => Receivers.IsOn(receiver.Value) ? receiver.Value : null;
        set
        {
            var last = receiver.Value;
            if (last == value)
                return;

            receiver.Value = value;
            last?.OnTypingEnded();
        }
    }

    /// <summary>Whether the key went down in this frame while no component had the keyboard focus.</summary>
    public static bool WentDown(Key key) => down.Value.Contains(key);

    internal static void Press(Key key, bool isRepeated)
    {
        if (Receiver is { } focused)
        {
            if (InterfaceSwitch.IsOn)
                focused.OnKey(key);
        }
        else if (!isRepeated)
        {
            down.Value.Add(key);
        }
    }

    internal static void Type(string text)
    {
        if (InterfaceSwitch.IsOn)
            Receiver?.OnTyped(text);
    }

    internal static void Clear() => down.Value.Clear();
}
