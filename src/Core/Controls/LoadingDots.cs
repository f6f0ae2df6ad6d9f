using Engine.Animation;
using Engine.Text;
using Engine.Tweens;

namespace Quenlith;

/// <summary>The sign that something goes on: three dots appear behind a word, one after the other, again and again.</summary>
public static class LoadingDots
{
    /// <summary>Typing runs over the whole text. Beginning shortly before the dots, it gives each of them its time.</summary>
    static readonly AnimationCurve dotsOnly = AnimationCurve.Linear(start: 0.65f, end: 1.05f);

    /// <summary>Shows the word and has its dots come and go, until tweens of the label are killed.</summary>
    public static Tween Type(Label label, string word, float duration)
    {
        label.Text = word;
        return label.TypeTo(word + "...", duration).Looped().Ease(dotsOnly);
    }
}
