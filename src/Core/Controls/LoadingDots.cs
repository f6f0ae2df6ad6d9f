using Engine.Animation;
using Engine.Text;
using Engine.Tweens;

namespace Quenlith;

/// <summary>The "Loading..." animation: three dots are typed after a word, in a loop.</summary>
public static class LoadingDots
{
    /// <summary>The typing tween covers the whole text. This curve skips the word, so that each dot gets equal time.</summary>
    static readonly AnimationCurve dotsOnly = AnimationCurve.Linear(start: 0.65f, end: 1.05f);

    /// <summary>Shows the word and animates its dots until the label's tweens are killed.</summary>
    public static Tween Type(Label label, string word, float duration)
    {
        label.Text = word;
        return label.TypeTo(word + "...", duration).Looped().Ease(dotsOnly);
    }
}
