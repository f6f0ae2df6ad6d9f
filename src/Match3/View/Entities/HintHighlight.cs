using System.Numerics;
using Engine.Tweens;

namespace Modules.Match3;

/// <summary>The pulse and glow with which a <see cref="VisualComponent"/> shows a hint.</summary>
sealed class HintHighlight(VisualComponent visual)
{
    const float HintPeakDynamicScale = 1.1f;
    const float HintDynamicTime = 1.5f;
    const float HintDynamicOutTime = 0.2f;
    const int HintDynamicPeriodsCount = 5;
    const float AdditiveHighlightMin = 1;
    const float AdditiveHighlightMax = 1.2f;

    Tween? hintColorSequence;
    Tween? hintScaleSequence;
    Tween? hintTween;

    internal void Start(Action? callback)
    {
        Kill();
        visual.AdditiveValue = AdditiveHighlightMin;
        hintColorSequence = visual.Registered(Flash(GlowTo(AdditiveHighlightMax, HintDynamicTime), GlowTo(AdditiveHighlightMin, HintDynamicOutTime))
            .Call(() => callback?.Invoke()));
        hintScaleSequence = visual.Registered(Flash(visual.VisualRoot.ScaleTo(HintPeakDynamicScale, HintDynamicTime), ScaleBack()));
    }

    internal void Stop(bool isImmediately)
    {
        if (TryKill(ref hintColorSequence))
            visual.AdditiveValue = AdditiveHighlightMin;
        if (!TryKill(ref hintScaleSequence))
            return;

        if (isImmediately)
            visual.VisualRoot.LocalScale = Vector3.One;
        else
            hintTween = visual.Registered(ScaleBack().Ease(Ease.OutSine));
    }

    /// <summary>Stops the highlight and restores the entity's size and brightness.</summary>
    internal void Kill()
    {
        Stop(isImmediately: true);
        if (TryKill(ref hintTween))
            visual.VisualRoot.LocalScale = Vector3.One;
    }

    static Sequence Flash(Tween toPeak, Tween back) =>
        new Sequence().Append(toPeak.Ease(Ease.InOutFlash, HintDynamicPeriodsCount)).Append(back.Ease(Ease.OutSine));

    static bool TryKill(ref Tween? tween)
    {
        var wasActive = tween?.IsActive == true;
        tween?.Kill();
        tween = null;
        return wasActive;
    }

    Tween GlowTo(float value, float seconds) => Tween.To(() => visual.AdditiveValue, glow => visual.AdditiveValue = glow, value, seconds);

    Tween ScaleBack() => visual.VisualRoot.ScaleTo(1, HintDynamicOutTime);
}
