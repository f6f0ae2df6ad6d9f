using System.Numerics;
using Engine;
using Engine.Tweens;
using Modules.Match3.Animations;

namespace Modules.Match3;

/// <summary>
/// The motions of an object that the player handles: swaps, reverted swaps, the refusal shake and the bounce. The module decides their
/// order and timing; the host supplies the tweens. Enabled only while the object may be moved.
/// </summary>
public sealed class MoveModule : ObjectModule
{
    /// <summary>The screen distance from which a drag is a swipe.</summary>
    public const float SwapThreshold = 70;

    /// <summary>Seconds between the end of a swap's motion and its callback.</summary>
    public const float SwapCallbackDelay = 0.07f;

    public const float ReturnToDefaultTime = 0.2f;

    /// <summary>The size of a merging booster while it passes in front of the other.</summary>
    public const float MergeUpZoom = 1.4f;

    /// <summary>The size of a merging booster while it passes behind the other.</summary>
    public const float MergeDownZoom = 0.6f;

    const int Above = 1;
    const int Below = -1;

    Tween? bounceMove;
    Tween? bounceSquash;
    Sequence? refusal;

    /// <summary>Set during a swap's motion; nothing may move or match the object meanwhile.</summary>
    public bool IsBusy { get; set; }

    /// <summary>Set by the game while the object flies to the goal panel.</summary>
    public bool IsTargetCollectAnimationEnabled { get; set; }

    bool IsBouncingDown => bounceMove is { IsActive: true } || bounceSquash is { IsActive: true };

    static Match3ExternalManager Host => Match3LevelsManager.Host;

    static IObjectSwapTween? SwapTweens => Host.ObjectSwapTween;

    /// <summary>Brings a cell's content back to the middle of the cell and to its normal size.</summary>
    public static void MoveToDefaultPosition(Cell sourceCell)
    {
        if (!sourceCell.IsActiveAndFilled || sourceCell.Content is not { } content)
            return;

        content.MoveModule.Play(content.Transform.LocalMoveTo(Vector3.Zero, ReturnToDefaultTime).Ease(Ease.OutExpo));
        content.MoveModule.Play(content.Transform.ScaleTo(BoardObject.DefaultScale, ReturnToDefaultTime).Ease(Ease.OutExpo));
    }

    public void ResetBusy() => IsBusy = false;

    /// <summary>Stops the motions and clears the flags that a pooled object may still have.</summary>
    public void ResetState()
    {
        ResetBusy();
        IsTargetCollectAnimationEnabled = false;
        StopBounce();
        refusal?.Kill();
    }

    /// <summary>Moves the object into the formerly empty cell whose content it has become.</summary>
    public void FinishSwap(Action? callback)
    {
        var sorter = Lift(Above);
        BeginSwap();
        Play(MoveToRest(Transform.LocalPosition, CurvePlacement.SourceObjectForwardSwap));
        Play(new Sequence().Wait(Visuals.Library.Curves(CurvePlacement.SourceObjectForwardSwap).Time + SwapCallbackDelay).Call(() =>
        {
            IsBusy = false;
            sorter.ResetIds();
            callback?.Invoke();
        }));
    }

    /// <summary>Moves the object and the one with which it has traded cells to their new positions. Does nothing without a target.</summary>
    public void FinishSwap(BoardObject? target, Action? callback)
    {
        if (target is null)
            return;

        var other = target.MoveModule;
        var sorter = Lift(Above);
        BeginSwap();
        other.BeginSwap();
        CreateStaticSwapEffect(target.Cell, shouldInverse: true);
        CreateDynamicSwapEffect();
        Play(MoveToRest(Transform.LocalPosition, CurvePlacement.SourceObjectForwardSwap));
        Play(other.MoveToRest(other.Transform.LocalPosition, CurvePlacement.TargetObjectForwardSwap));
        Play(Pulse(CurvePlacement.SourceObjectForwardSwap));
        Play(new Sequence().Append(other.Pulse(CurvePlacement.TargetObjectForwardSwap)).Wait(SwapCallbackDelay).Call(() =>
        {
            IsBusy = false;
            other.IsBusy = false;
            sorter.ResetIds();
            callback?.Invoke();
        }));
    }

    /// <summary>Moves the object to a world position and back.</summary>
    public void FalseSwap(Vector3 targetPosition, Action? callback)
    {
        BeginSwap();
        Play(OutAndBack(targetPosition, Above, CurvePlacement.SourceObjectForwardSwap, CurvePlacement.SourceObjectBackwardSwap).Call(() =>
        {
            IsBusy = false;
            callback?.Invoke();
        }));
    }

    /// <summary>Moves the object and a cell's content to each other's position and back. Does nothing if the cell is empty.</summary>
    public void FalseSwap(Cell? targetCell, Action? callback)
    {
        if (targetCell?.Content is not { MoveModule: var other })
            return;

        other.BeginSwap();
        CreateStaticSwapEffect(targetCell, shouldInverse: false);
        CreateDynamicSwapEffect();
        FalseSwap(other.Transform.Position, () =>
        {
            other.IsBusy = false;
            callback?.Invoke();
        });
        Play(other.OutAndBack(Transform.Position, Below, CurvePlacement.TargetObjectForwardSwap, CurvePlacement.TargetObjectBackwardSwap)
            .Call(CreateFalseSwapEffect));
        Play(new Sequence().Append(Pulse(CurvePlacement.SourceObjectForwardSwap)).Append(Pulse(CurvePlacement.SourceObjectBackwardSwap)));
        Play(new Sequence().Append(other.Pulse(CurvePlacement.TargetObjectForwardSwap)).Append(other.Pulse(CurvePlacement.TargetObjectBackwardSwap)));
    }

    /// <summary>Whirls the booster into the one in the target cell.</summary>
    public void BoostersMerge(Cell targetCell, bool isRainbowMerge, Action? callback) =>
        MergeMotion.PlayPair(Owner, targetCell.Content!, isRainbowMerge, callback);

    /// <summary>Whirls the colour ball and the one in the target cell into the middle between them.</summary>
    public void DoubleRainbowMerge(Cell targetCell, Action? callback) => MergeMotion.PlayColorBalls(Owner, targetCell.Content!, callback);

    /// <summary>The wobble of a merge: three swings by the given angle and back to upright, in ten ticks of the given length.</summary>
    public void TripleShake(int angleMultiplier, float tick) => Play(new Sequence()
        .Append(Transform.RotateTo(angleMultiplier, 4 * tick))
        .Append(Transform.RotateTo(-angleMultiplier, 3 * tick))
        .Append(Transform.RotateTo(angleMultiplier, 2 * tick))
        .Append(Transform.RotateTo(0, tick))
        .WithTarget(Transform));

    /// <summary>The wobble of two merging colour balls; the same motion as <see cref="TripleShake"/>.</summary>
    public void QuadraShake(int angleMultiplier, float tick) => TripleShake(angleMultiplier, tick);

    /// <summary>Rocks the object from side to side to refuse a swap.</summary>
    public void Shake()
    {
        var curves = Visuals.Library.Curves(CurvePlacement.ObjectShake);
        refusal?.Kill();
        refusal = new Sequence()
            .Append(Transform.RotateTo(curves.AngleShift, curves.Time / 4))
            .Append(Transform.RotateTo(-curves.AngleShift, curves.Time / 2))
            .Append(Transform.RotateTo(0, curves.Time / 4))
            .Ease(curves.AngleCurve);
        Play(refusal);
    }

    /// <summary>Lets a resting object give way in a direction and spring back. One that is in another motion ignores it.</summary>
    public void BounceDown(Direction direction, CurvePlacement curvePlacement)
    {
        if (IsBouncingDown || IsTargetCollectAnimationEnabled || IsBusy || Owner.Health <= 0)
            return;

        // The module is their target; otherwise killing the transform's tweens would leave the object squashed and displaced.
        bounceMove = Host.ObjectBounceTween?.GetBouncePositionTween(Transform, Owner.ObjectShift, direction, curvePlacement)?.WithTarget(this);
        bounceSquash = Host.ObjectTapTween?.GetTapScaleTween(Transform, BoardObject.DefaultScale, curvePlacement)?.WithTarget(this);
        Play(bounceMove);
        Play(bounceSquash);
    }

    /// <summary>Stops a bounce where it is, so that it does not interfere with the next motion.</summary>
    public void StopBounce()
    {
        if (!IsBouncingDown)
            return;

        bounceMove?.Kill();
        bounceSquash?.Kill();
        Transform.LocalScale = BoardObject.DefaultScale;
    }

    void BeginSwap()
    {
        StopBounce();
        IsBusy = true;
    }

    VisualSorter Lift(int side)
    {
        var sorter = new VisualSorter(Owner);
        sorter.TransformIds(side, SortingLayerNames.BoardMask);
        return sorter;
    }

    /// <summary>Goes out above or below the other object of the swap, and comes back on the opposite side.</summary>
    Sequence OutAndBack(Vector3 turningPoint, int side, CurvePlacement outCurve, CurvePlacement backCurve)
    {
        var sorter = Lift(side);
        var localTurningPoint = (Transform.Parent?.InverseTransformPoint(turningPoint) ?? turningPoint) with { Z = Transform.LocalPosition.Z };
        return new Sequence()
            .Append(SwapTweens?.GetSwapPositionTween(Transform, Transform.Position, outCurve, turningPoint, false))
            .Call(() => sorter.TransformIds(-side, SortingLayerNames.BoardMask))
            .Append(MoveToRest(localTurningPoint, backCurve))
            .Call(sorter.ResetIds);
    }

    Tween? MoveToRest(Vector3 localStart, CurvePlacement curve) =>
        SwapTweens?.GetSwapPositionTween(Transform, localStart, curve, Owner.ObjectShift, true);

    Tween? Pulse(CurvePlacement curve) => SwapTweens?.GetSwapScaleTween(Transform, BoardObject.DefaultScale, curve);

    void Play(Tween? tween) => Match3TweenManager.AddTween(tween, Transform.Owner.Scene);

    /// <summary>A sparkle at the content of the target cell that points from the object's cell to that one, or the other way.</summary>
    void CreateStaticSwapEffect(Cell? targetCell, bool shouldInverse)
    {
        if (Owner.Cell is not { } cell || targetCell?.Content is not { } content)
            return;

        var way = new Vector2(targetCell.X - cell.X, targetCell.Y - cell.Y) * (shouldInverse ? -1 : 1);
        var sparkle = Visuals.Library[FxType.SwapSparkle, null, content.Transform.Position];
        sparkle?.Transform.LocalAngle = Rotations.AngleOf(way);
    }

    void CreateDynamicSwapEffect() =>
        Visuals.Library[FxType.SwapShine, Owner.ParticleRoot, Transform.Position]?.Transform.LocalPosition = Vector3.Zero;

    void CreateFalseSwapEffect()
    {
        if (Owner.Cell is { } cell)
            Visuals.Library.Play(FxType.SwapFail, null, cell.Transform.Position);
    }
}
