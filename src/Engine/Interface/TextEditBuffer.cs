using Engine.Touch;

namespace Engine.Interface;

/// <summary>The text and caret of an input field.</summary>
sealed class TextEditBuffer
{
    internal string Text { get; private set; } = "";

    /// <summary>The number of characters before the caret.</summary>
    internal int Caret { get; private set; }

    internal void Set(string text)
    {
        Text = text;
        Caret = Math.Min(Caret, text.Length);
    }

    internal void MoveTo(int caret) => Caret = Math.Clamp(caret, 0, Text.Length);

    /// <summary>Inserts typed text at the caret, up to the length limit.</summary>
    internal void Type(string typed, int limit)
    {
        var available = limit > 0 ? Math.Clamp(limit - Text.Length, 0, typed.Length) : typed.Length;
        if (available < typed.Length && available > 0 && char.IsHighSurrogate(typed[available - 1]))
            available--;

        Text = Text.Insert(Caret, typed[..available]);
        Caret += available;
    }

    internal void Press(Key key)
    {
        switch (key)
        {
            case Key.Left: Caret = Left; break;
            case Key.Right: Caret = Right; break;
            case Key.Home or Key.Up: Caret = 0; break;
            case Key.End or Key.Down: Caret = Text.Length; break;
            case Key.Backspace: Remove(Left, Caret); break;
            case Key.Delete: Remove(Caret, Right); break;
        }
    }

    /// <summary>The index one character to the left, skipping a surrogate pair as a whole.</summary>
    int Left => Math.Max(0, Caret - (Caret > 1 && char.IsLowSurrogate(Text[Caret - 1]) ? 2 : 1));

    int Right => Math.Min(Text.Length, Caret + (Caret < Text.Length && char.IsHighSurrogate(Text[Caret]) ? 2 : 1));

    void Remove(int start, int end)
    {
        Text = Text.Remove(start, end - start);
        Caret = start;
    }
}
