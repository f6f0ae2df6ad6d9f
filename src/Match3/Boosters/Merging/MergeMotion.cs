using System.Numerics;
using Engine.Tweens;
using Modules.SceneObjects;

namespace Modules.Match3;

/// <summary>
/// Whirls two boosters around each other, each in front by turns, while they pulse and wobble. Times are counted in ticks, which are
/// equal parts of the curve set's time.
/// </summary>
sealed class MergeMotion
{
    const float Up = MoveModule.MergeUpZoom;
    const float Down = MoveModule.MergeDownZoom;
    const int PairWobbleDegrees = 11;
    const int ColorBallsWobbleDegrees = 13;

    /// <summary>Towards the viewer.</summary>
    static readonly Vector3 near = new(0, 0, -1);

    readonly BoardObject owner;
    readonly BoardObject partner;
    readonly AnimationData curves;
    readonly float tick;
    readonly Vector3 start;
    readonly Vector3 end;
    readonly List<Tween> motions = [];

    MergeMotion(BoardObject owner, BoardObject partner, CurvePlacement placement, int ticks)
    {
        this.owner = owner;
        this.partner = partner;
        curves = Visuals.Library.Curves(placement);
        tick = curves.Time / ticks;
        owner.MoveModule.StopBounce();
        partner.MoveModule.StopBounce();
        start = owner.Transform.Position;
        end = partner.Transform.Position;
    }

    Vector3 Middle => (start + end) / 2;

    Vector3 Quarter => (end - start) / 4;

    /// <summary>Both end in the partner's cell.</summary>
    public static void PlayPair(BoardObject owner, BoardObject partner, bool isRainbowMerge, Action? callback) =>
        new MergeMotion(owner, partner, isRainbowMerge ? CurvePlacement.RainbowMerge : CurvePlacement.BoostersMerge, ticks: 5)
            .Pair(endScale: isRainbowMerge ? 0.5f : 1, callback);

    /// <summary>Both shrink into the middle between their cells, where the owner bursts.</summary>
    public static void PlayColorBalls(BoardObject owner, BoardObject partner, Action? callback) =>
        new MergeMotion(owner, partner, CurvePlacement.DoubleRainbowMerge, ticks: 10).ColorBalls(callback);

    void Pair(float endScale, Action? callback)
    {
        Visuals.Library.Play(FxType.SynthesisBoostersShine, partner.Cell!.Transform, partner.Cell.Transform.Position);
        Move(owner, (end + Quarter + near, 2), (end - Quarter - near, 2), (end, 1));
        Move(partner, (Middle, 2), (end + Quarter + near, 2), (end - near, 1));
        Pulse(owner, (Size(4) * Up, 1), (Size(3), 1), (Size(2) * Down, 1), (Size(1), 1), (endScale, 1));
        Pulse(partner, (Size(4) * Down, 1), (Size(3), 1), (Size(2) * Up, 1), (Size(1), 1), (endScale, 1));
        owner.MoveModule.TripleShake(PairWobbleDegrees, tick);
        partner.MoveModule.TripleShake(-PairWobbleDegrees, tick);
        Then(callback);

        float Size(int ticksLeft) => float.Lerp(endScale, 1, ticksLeft / 5f);
    }

    void ColorBalls(Action? callback)
    {
        const float EndScale = 0.5f;
        const float BurstScale = 1.5f;

        var effect = ColorBallVfx.Create(owner.Cell?.Transform, Middle, doubleRainbow: true);
        SortBoth(SortingLayerNames.BoardMask);
        Move(partner, (start, 4), (end - Quarter + near, 3), (start + Quarter - near, 2), (Middle, 1));
        Move(owner, (end + near, 4), (start + Quarter - near, 3), (end - Quarter + near, 2), (Middle + 3 * near, 1));
        Pulse(partner, (Size(8) * Down, 2), (Size(6), 2), (Size(4) * Up, 2), (Size(3), 1), (Size(2) * Down, 1), (Size(1), 1), (EndScale, 1));
        Pulse(owner, (Size(8) * Up, 2), (Size(6), 2), (Size(4) * Down, 2), (Size(3), 1), (Size(2) * Up, 1), (Size(1), 1), (EndScale, 2 / 3f))
            .Call(() => Visuals.Library.Play(FxType.RainbowExplosion, owner.Cell?.Transform, owner.Transform.Position))
            .Append(owner.Transform.ScaleTo(BoardObject.DefaultScale * BurstScale, tick / 3));
        owner.MoveModule.QuadraShake(ColorBallsWobbleDegrees, tick);
        partner.MoveModule.QuadraShake(-ColorBallsWobbleDegrees, tick);
        Then(() =>
        {
            effect?.StopFx(false, null, 0);
            SortBoth(SortingLayerNames.Objects);
            callback?.Invoke();
        });

        static float Size(int ticksLeft) => float.Lerp(EndScale, 1, ticksLeft / 10f);
    }

    void Move(BoardObject booster, params ReadOnlySpan<(Vector3 Position, float Ticks)> legs)
    {
        var way = new Sequence();
        foreach (var (position, ticks) in legs)
            way.Append(booster.Transform.MoveTo(position, ticks * tick));
        motions.Add(Play(booster, way.Ease(curves.PositionCurve)));
    }

    Sequence Pulse(BoardObject booster, params ReadOnlySpan<(float Scale, float Ticks)> steps)
    {
        var pulse = new Sequence();
        foreach (var (scale, ticks) in steps)
            pulse.Append(booster.Transform.ScaleTo(BoardObject.DefaultScale * scale, ticks * tick));
        motions.Add(Play(booster, pulse.Ease(curves.ScaleXCurve)));
        return pulse;
    }

    /// <summary>The callback has a timer of its own, so that it runs even if something stops the motions.</summary>
    void Then(Action? callback) => owner.Registered(new Sequence().Wait(curves.Time).Call(() =>
    {
        foreach (var motion in motions.Where(motion => motion.IsActive))
            motion.Complete();
        callback?.Invoke();
    }));

    /// <summary>With the transform as its target, the motion is killed when the pool reuses the object.</summary>
    static Tween Play(BoardObject booster, Tween motion) => booster.Registered(motion.WithTarget(booster.Transform));

    void SortBoth(string layerName)
    {
        var layer = Visuals.Library.GetSortingLayerId(layerName);
        owner.Owner.SetSortingLayerRecursively(layer);
        partner.Owner.SetSortingLayerRecursively(layer);
    }
}
