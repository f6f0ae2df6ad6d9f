namespace Engine.Tweens;

/// <summary>Tweens of labels.</summary>
public static class TextTweens
{
    /// <summary>Types a text over the current one.</summary>
    public static TextTween TypeTo(this ITypedText label, string text, float duration) =>
        new(() => label.Text, value => label.Text = value, text, duration) { Target = label };

    /// <summary>Reveals the text up to a number of characters, like a typewriter.</summary>
    public static Tween<int> RevealTo(this ITypedText label, int characters, float duration) =>
        new(() => label.VisibleCharacters, value => label.VisibleCharacters = value, characters, duration) { Target = label };
}
