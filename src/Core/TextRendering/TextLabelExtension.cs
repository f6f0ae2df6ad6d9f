/*
 * Each method hands a tween a getter and a setter for one property of the label, so a step passes
 * through that property and marks the label dirty when the value changes.
 */
using Engine;
using Engine.Tweens;

namespace Modules.TextRendering;

/// <summary>Tweens of a <see cref="TextLabel"/>.</summary>
public static class TextLabelExtension
{
    public static TextTween DOText(
        this TextLabel target, string endValue, float duration, bool richTextEnabled = true, Scramble scrambleMode = Scramble.None,
        string scrambleChars = "") =>
        new TextTween(() => target.Text, text => target.Text = text, endValue, duration) { Target = target, HasTags = richTextEnabled }
            .Scrambled(scrambleMode, scrambleChars);

    public static Tween<Color> DOColor(this TextLabel target, Color endValue, float duration) =>
        new(() => target.Color, color => target.Color = color, endValue, duration) { Target = target };

    /// <summary>
    /// Writes the current colour back with a new alpha, so red, green and blue stay and only the
    /// material needs an update.
    /// </summary>
    public static Tween<float> DOFade(this TextLabel target, float endValue, float duration) =>
        new(() => target.Color.a, alpha => target.Color = target.Color.WithAlpha(alpha), endValue, duration) { Target = target };
}
