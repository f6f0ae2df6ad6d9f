/*
 * Adds the curves for taps, swaps, landings and removal to the visuals library. AddTo runs while
 * the library is built and hands the work to four helpers, which write different keys, so their
 * order is free. Squash, Swap and Pop make the recurring shapes, with key times as fractions of
 * the duration.
 */
using System.Numerics;
using Engine.Animation;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>How objects answer a tap, swap, land and vanish.</summary>
static class PieceMotions
{
    /// <summary>
    /// Both pieces of a swap share this duration and one position curve, so they arrive together.
    /// </summary>
    const float SwapSeconds = 0.14f;
    const float ReturnSeconds = 0.18f;

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        AddTouches(library.curves);
        AddSwaps(library.curves);
        AddLandings(library);
        AddEnds(library.curves);
    }

    /// <summary>Wide and flat first, then tall, then at rest. The depth is the fraction of its height that the object loses.</summary>
    internal static AnimationData Squash(float seconds, float depth, float sinks = 0) => new()
    {
        Time = seconds,
        IsUniformScale = false,
        ScaleXCurve = Wobble(1, 0.8f * depth),
        ScaleYCurve = Wobble(1, -depth),
        PositionShift = new Vector3(sinks, sinks, 0),
        PositionCurve = Wobble(0, 1),
    };

    /// <summary>
    /// A damped swing around the rest value: full amount, then 35% to the other side, then 10%
    /// back, then rest. For a tap with depth 0.16 the height goes 0.84, 1.056, 0.984, 1, while the
    /// width gets 0.8 of that with the opposite sign and peaks at 1.128. It must end at rest, or
    /// the object would finish misshapen.
    /// </summary>
    static AnimationCurve Wobble(float rest, float amount) =>
        Curves.Swing((0, rest), (0.22f, rest + amount), (0.55f, rest - 0.35f * amount), (0.8f, rest + 0.1f * amount), (1, rest));

    static void AddTouches(Dictionary<CurvePlacement, AnimationData> curves)
    {
        // Pieces and boosters both name this curve as their tap tweener, so a change here shows on
        // both.
        curves[CurvePlacement.ObjectTap] = Squash(seconds: 0.34f, depth: 0.16f);
        curves[CurvePlacement.ObjectShake] = new AnimationData { Time = 0.26f, AngleShift = 13 };
    }

    /// <summary>The swiped piece comes nearer and passes over the other, which ducks; on the way back they change roles.</summary>
    static void AddSwaps(Dictionary<CurvePlacement, AnimationData> curves)
    {
        curves[CurvePlacement.SourceObjectForwardSwap] = Swap(SwapSeconds, midScale: 1.2f, Curves.Slopes(start: 1.4f, end: 0));
        curves[CurvePlacement.TargetObjectForwardSwap] = Swap(SwapSeconds, midScale: 0.85f, Curves.Slopes(start: 1.4f, end: 0));
        // Scales are reversed against the forward swap: the source now shrinks to 0.9 and the
        // target grows to 1.1. The return starts from rest, and its negative end slope takes it
        // about 3% too far before it settles.
        curves[CurvePlacement.SourceObjectBackwardSwap] = Swap(ReturnSeconds, midScale: 0.9f, Curves.Slopes(start: 0, end: -0.7f));
        curves[CurvePlacement.TargetObjectBackwardSwap] = Swap(ReturnSeconds, midScale: 1.1f, Curves.Slopes(start: 0, end: -0.7f));
    }

    /// <summary>
    /// Scale starts and ends at 1 so that no size change outlasts the swap. The extreme comes at
    /// 45% of the time, 0.063 seconds into a forward swap.
    /// </summary>
    static AnimationData Swap(float seconds, float midScale, AnimationCurve way) => new()
    {
        Time = seconds,
        PositionCurve = way,
        ScaleXCurve = Curves.Swing((0, 1), (0.45f, midScale), (1, 1)),
    };

    /// <summary>The further an object has fallen, the harder it lands.</summary>
    static void AddLandings(Visuals library)
    {
        // Duration, depth and sinking grow together through these four, from 0.11 to 0.21 in
        // depth. Keep them rising, or a longer fall would seem softer than a short one.
        library.curves[CurvePlacement.FallBounce1] = Squash(seconds: 0.24f, depth: 0.11f, sinks: 8);
        library.curves[CurvePlacement.FallBounce2] = Squash(seconds: 0.26f, depth: 0.15f, sinks: 11);
        library.curves[CurvePlacement.FallBounce3] = Squash(seconds: 0.28f, depth: 0.18f, sinks: 14);
        library.curves[CurvePlacement.FallBounce] = Squash(seconds: 0.3f, depth: 0.21f, sinks: 17);
        // Indexes 0 and 1 share the mildest bounce; from there the index matches the number of the
        // bounce.
        library.fallCurveByCombo[0] = CurvePlacement.FallBounce1;
        library.fallCurveByCombo[1] = CurvePlacement.FallBounce1;
        library.fallCurveByCombo[2] = CurvePlacement.FallBounce2;
        library.fallCurveByCombo[3] = CurvePlacement.FallBounce3;

        // About half the depth of the mildest landing, so a neighbour's answer stays weaker than
        // the landing itself.
        library.curves[CurvePlacement.NeighborFallBounce] = Squash(seconds: 0.24f, depth: 0.06f, sinks: 6);
        // Moves without squashing: out to the full shift at 0.16 seconds, then back to 0, so the
        // object ends where it began.
        library.curves[CurvePlacement.GravitationBounce] = new AnimationData
        {
            Time = 0.4f,
            PositionShift = new Vector3(16, 16, 0),
            PositionCurve = AnimationCurve.Smooth((0, 0), (0.4f, 1), (1, 0)),
        };
    }

    static void AddEnds(Dictionary<CurvePlacement, AnimationData> curves)
    {
        curves[CurvePlacement.ObjectDestroy] = Pop(seconds: 0.19f, swell: 1.22f);
        curves[CurvePlacement.ObjectDestroyByBooster] = Pop(seconds: 0.16f, swell: 1.3f);
        // The negative start slope draws the object back a little before it rushes in at full
        // speed. It swells to 1.12 at 0.06 seconds, then shrinks to 0.6, and the colour curve
        // leaves 0 only in the last 0.04 seconds.
        curves[CurvePlacement.BoosterMergeCreation] = new AnimationData
        {
            Time = 0.2f,
            PositionCurve = Curves.Slopes(start: -0.6f, end: 2.4f),
            ScaleXCurve = Curves.Swing((0, 1), (0.3f, 1.12f), (1, 0.6f)),
            ColorCurve = AnimationCurve.Smooth((0.8f, 0), (1, 1)),
        };
    }

    /// <summary>Swells for a moment and collapses.</summary>
    static AnimationData Pop(float seconds, float swell) => new()
    {
        Time = seconds,
        ScaleXCurve = Curves.Swing((0, 1), (0.3f, swell), (1, 0)),
        ColorCurve = AnimationCurve.Smooth((0.6f, 0), (1, 1)),
    };
}
