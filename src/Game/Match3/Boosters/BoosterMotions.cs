/*
 * Stores the merge and blast curves, and a wave for each kind of blast, in the library. A wave
 * names the shared blast curve and carries its own radius, push and camera shake, so changing that
 * curve alters all the waves built here. Single boosters, pairs and the hammer go into separate
 * tables, each with its own key type.
 */
using System.Numerics;
using Engine.Animation;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>How boosters merge, and how hard the blasts of rockets, bombs and the hammer push pieces and shake the camera.</summary>
static class BoosterMotions
{
    /// <summary>
    /// Also sets the length of the charging light in BoosterArrivalEffects.
    /// </summary>
    internal const float MergeSeconds = 0.55f;

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        var whirl = Curves.Slopes(start: 0.9f, end: 1.4f);
        // Position and scale share one curve, so they stay in step throughout the merge.
        library.curves[CurvePlacement.BoostersMerge] = new AnimationData { Time = MergeSeconds, PositionCurve = whirl, ScaleXCurve = whirl };
        library.curves[CurvePlacement.BlastWave] = new AnimationData
        {
            PositionCurve = Curves.EaseOut,
            ScaleXCurve = AnimationCurve.Smooth((0, 1), (0.45f, 0.85f), (1, 0.1f)),
        };

        library.boostersWaves[ObjectType.HorizontalCracker] = Wave(radius: 200, push: 22, Shake(strength: 4, seconds: 0.16f));
        library.boostersWaves[ObjectType.VerticalCracker] = Wave(radius: 200, push: 22, Shake(strength: 4, seconds: 0.16f));
        library.boostersWaves[ObjectType.Bomb] = Wave(radius: 460, push: 42, Shake(strength: 13, seconds: 0.3f));
        library.boostersComboWaves[BoosterType.DoubleDRockets] = Wave(radius: 300, push: 32, Shake(strength: 10, seconds: 0.25f));
        library.boostersComboWaves[BoosterType.BombedRocketsH] = Wave(radius: 460, push: 46, Shake(strength: 18, seconds: 0.35f));
        library.boostersComboWaves[BoosterType.BigBomb] = Wave(radius: 820, push: 66, Shake(strength: 26, seconds: 0.5f));
        library.inGameBoostersWaves[InLevelBoosterType.Hammer] = Wave(radius: 700, push: 54, Shake(strength: 20, seconds: 0.4f));
    }

    /// <summary>
    /// Only reach, push and shake vary; each wave takes 0.1 seconds in and 0.32 out, 0.42 together.
    /// </summary>
    internal static BlastWaveSettings Wave(float radius, float push, ShakeSettings shake) => new()
    {
        curvePlacement = CurvePlacement.BlastWave,
        inDuration = 0.1f,
        outDuration = 0.32f,
        radius = radius,
        distance = push,
        shakeSettings = shake,
    };

    /// <summary>
    /// The rate is fixed, so a longer shake has more swings: 0.5 seconds gives 14. Zero depth keeps
    /// the shake in the picture plane.
    /// </summary>
    internal static ShakeSettings Shake(float strength, float seconds) =>
        new() { duration = seconds, maxAmplitude = new Vector3(strength, strength, 0), shakesPerSecond = 28 };
}
