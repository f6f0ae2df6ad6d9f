using System.Numerics;
using Engine.Tweens;

namespace Modules.Match3;

/// <summary>The pulse and glow with which a <see cref="VisualComponent"/> shows a hint, and the nudges of the piece that is to move.</summary>
sealed class HintHighlight(VisualComponent visual)
{
    const float HintPeakDynamicScale = 1.1f;
    const float HintDynamicTime = 1.5f;
    const float HintDynamicOutTime = 0.2f;
    const int HintDynamicPeriodsCount = 5;
    const float AdditiveHighlightMin = 1;
    const float AdditiveHighlightMax = 1.2f;
    const float NudgeDistance = 0.2f * Cell.Size;

    Tween? hintColorSequence;
    Tween? hintScaleSequence;
    Tween? hintTween;
    Tween? nudge;

    internal void Start(Action? callback)
    {
        Kill();
        visual.AdditiveValue = AdditiveHighlightMin;
        hintColorSequence = visual.Registered(Flash(GlowTo(AdditiveHighlightMax, HintDynamicTime), GlowTo(AdditiveHighlightMin, HintDynamicOutTime))
            .Call(() => callback?.Invoke()));
        hintScaleSequence = visual.Registered(Flash(visual.VisualRoot.ScaleTo(HintPeakDynamicScale, HintDynamicTime), ScaleBack()));
    }

    /// <summary>Goes a little way towards a neighbour and back with every pulse.</summary>
    internal void Nudge(Vector2 direction) => nudge = visual.Registered(
        Flash(visual.VisualRoot.LocalMoveTo(new Vector3(direction * NudgeDistance, 0), HintDynamicTime), MoveBack()));

    internal void Stop(bool isImmediately)
    {
        if (TryKill(ref nudge))
            StopNudging(isImmediately);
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
        if (TryKill(ref nudge))
            visual.VisualRoot.LocalPosition = Vector3.Zero;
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

    void StopNudging(bool isImmediately)
    {
        if (isImmediately)
            visual.VisualRoot.LocalPosition = Vector3.Zero;
        else
            nudge = visual.Registered(MoveBack().Ease(Ease.OutSine));
    }

    Tween MoveBack() => visual.VisualRoot.LocalMoveTo(Vector3.Zero, HintDynamicOutTime);

    Tween ScaleBack() => visual.VisualRoot.ScaleTo(1, HintDynamicOutTime);
}
