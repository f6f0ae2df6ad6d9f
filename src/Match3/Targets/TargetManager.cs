using Engine;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>
/// Counts a level's goals on working copies, takes collected objects off the board and sends them flying to their slots,
/// and reports how each turn ended. A thing only ever counts for the first goal that accepts it.
/// </summary>
[Single]
public sealed class TargetManager : BoardManager
{
    /// <summary>Flights that overlap in time lie this far apart in depth.</summary>
    const float FlightDepthStep = 0.1f;

    static readonly Static<Action<ITarget, int?>?> preTargetsUpdated = new(() => null);
    static readonly Static<Action<ITarget, int?>?> targetsUpdated = new(() => null);
    static readonly Static<Action<TurnState>?> processTargets = new(() => null);

    // Collected board objects that are still in flight.
    readonly HashSet<BoardObject> targetsOnly = [];

    TargetCollector? targetCollector;
    float minBoardObjectPositionX;
    float boardObjectsLength;
    float delayToMove;
    float zOrderShift;

    /// <summary>Like <see cref="TargetsUpdated"/>, but before the thing's flight.</summary>
    public static event Action<ITarget, int?> PreTargetsUpdated
    {
        add => preTargetsUpdated.Value += value;
        remove => preTargetsUpdated.Value -= value;
    }

    /// <summary>
    /// A thing has changed a goal's count, by one or to the given total, and has arrived or needs no flight.
    /// Objects collected from their cells are reported by <see cref="Match3Manager.TargetsUpdated"/> instead.
    /// </summary>
    public static event Action<ITarget, int?> TargetsUpdated
    {
        add => targetsUpdated.Value += value;
        remove => targetsUpdated.Value -= value;
    }

    /// <summary>Raised when a turn has ended.</summary>
    public static event Action<TurnState> ProcessTargets
    {
        add => processTargets.Value += value;
        remove => processTargets.Value -= value;
    }

    /// <summary>Raised when a flight has started, or the last one has ended.</summary>
    public event Action? TargetProcessingFinished;

    /// <summary>The working copies of the level's goals, in the level's order.</summary>
    public TargetData[] LevelProgress { get; internal set; } = [];

    public bool AreAllTargetsDone => Array.TrueForAll(LevelProgress, static goal => goal.IsTargetDone);

    public bool AreSpecialUpdatedTargetsExist => Array.Exists(LevelProgress, static goal => goal.IsSpecialUpdatedTarget());

    /// <summary>The mean progress of the goals, from 0 to 1.</summary>
    public float TargetProgress => LevelProgress.Length == 0 ? 1 : LevelProgress.Average(ProgressOf);

    /// <summary>Whether something is in flight to a goal. Every assignment raises <see cref="TargetProcessingFinished"/>.</summary>
    public bool IsAnyTargetProcessing
    {
        get;
        set
        {
            field = value;
            TargetProcessingFinished?.Invoke();
        }
    }

    GoalCells GoalCells => field ??= new GoalCells(board);

    public void Init(TargetData[] targets)
    {
        targetCollector = new TargetCollector(board, OnFlightStarted, OnLastFlightEnded);
        boardObjectsLength = (board.LevelParts[^1].PartWidth - 1) * Cell.Size;
        minBoardObjectPositionX = board.Transform.Position.X - boardObjectsLength / 2;
        LevelProgress = Array.ConvertAll(targets, goal => goal.Clone());
    }

    /// <summary>The goals of one kind; null when the level has none.</summary>
    public List<T>? GetCustomTargetData<T>() where T : TargetData => LevelProgress.OfType<T>().ToList() is { Count: > 0 } goals ? goals : null;

    /// <summary>Whether a goal still needs the object.</summary>
    public bool IsObjectTarget(BoardObject obj) => FindGoal(obj) is { TargetCount: > 0 };

    public bool IsSomeObjectTarget(List<BoardObject> boardObjects) => boardObjects.Exists(IsObjectTarget);

    /// <summary>Collects the objects that a goal needs, whatever their health, and hits the others.</summary>
    public void DoProcessTargets(List<BoardObject> targets, int? damageId, DamageType damageType)
    {
        foreach (var target in targets)
            if (IsObjectTarget(target))
                TryCollectTargets(target);
            else
                board.DamageManager.DirectBoardObjectHit(target, false, false, null, damageId is { } id ? DamageFrom(target, id, damageType) : null);
    }

    /// <summary>Collects the object if a goal needs it and it is at its last health or forced; returns whether it did.</summary>
    public bool TryProcessTarget(BoardObject? target, Action? preProcessTarget = null, bool isForced = false)
    {
        if (target is null || !IsObjectTarget(target) || target.Health > 1 && !isForced)
            return false;

        preProcessTarget?.Invoke();
        TryCollectTargets(target);
        return true;
    }

    /// <summary>Counts a thing that does not fly: by one step, or to the given total.</summary>
    public void UpdateTarget(ITarget? target, int? count = null)
    {
        if (target is null || !TryUpdateTarget(target, count))
            return;

        preTargetsUpdated.Value?.Invoke(target, count);
        targetsUpdated.Value?.Invoke(target, count);
    }

    /// <summary>Counts an object that stands in no cell, flies it to its slot and gives it back to the pool, at once if no goal needs it.</summary>
    public void FlyBoardObjectToTargets(BoardObject boardObject, CurvePlacement curve)
    {
        if (!TryFlyToTargets(boardObject, boardObject.Owner, curve, () => board.ObjectsPool.TryKillBoardObject(boardObject)))
            board.ObjectsPool.TryKillBoardObject(boardObject);
    }

    /// <summary>
    /// Counts a thing that is no cell's content and flies its scene object to its slot; <paramref name="onArrived"/> disposes of it.
    /// False, and no flight, when no goal needs the thing.
    /// </summary>
    public bool TryFlyToTargets(ITarget target, SceneObject flier, CurvePlacement curve, Action onArrived)
    {
        if (!TryUpdateTarget(target, null))
            return false;

        preTargetsUpdated.Value?.Invoke(target, null);
        targetCollector!.Add(target);
        CollectTargets(target.GetTargetCollectible(), flier, curve, () =>
        {
            flier.SetLayerWithChildren(DefaultTargetCollector.BoardLayer);
            targetsUpdated.Value?.Invoke(target, null);
            onArrived();
        });
        return true;
    }

    /// <inheritdoc cref="GoalCells.IsTargetCell(Cell, bool, bool)"/>
    public bool IsTargetCell(Cell cell, bool isCarpetNeeded, bool suitableForCheckMailTargetData) =>
        GoalCells.IsTargetCell(cell, isCarpetNeeded, suitableForCheckMailTargetData);

    /// <inheritdoc cref="GoalCells.IsWorthAimingAt"/>
    public bool IsCellSuitableForLevelTargets(CellPair cellPair, bool isCarpetNeeded) => GoalCells.IsWorthAimingAt(cellPair, isCarpetNeeded);

    public void OnCellSelectedByTargetBooster(CellPair cellPair, bool isCarpetNeeded) => GoalCells.Claim(cellPair, isCarpetNeeded);

    public void OnCellReleasedByTargetBooster(CellPair cellPair) => GoalCells.Release(cellPair);

    /// <inheritdoc cref="GoalCells.AreAllLevelPartTargetsDone"/>
    public bool AreAllLevelPartTargetsDone(bool isPartTarget, int partStep, Direction partDirection) =>
        GoalCells.AreAllLevelPartTargetsDone(isPartTarget, partStep, partDirection);

    protected override void OnEnabled()
    {
        ProtectableObject.ProtectionRemoved += OnProtectionRemoved;
        CarpetManager.CarpetCreated += OnCarpetCreated;
        SpreadableProtectionManager.ProtectionUpdated += OnSpreadChanged;
        UnderTilesObjectsManager.PreDestroyUnderTileObject += OnToyUncovered;
        board.TurnEnded += OnTurnEnded;
        BigObjectWithParts.PreDestroyBigObjectPartObject += OnPartKnocked;
    }

    protected override void OnFrame(float deltaTime) => delayToMove = MathF.Max(delayToMove - deltaTime, 0);

    protected override void OnDisabled()
    {
        ProtectableObject.ProtectionRemoved -= OnProtectionRemoved;
        CarpetManager.CarpetCreated -= OnCarpetCreated;
        SpreadableProtectionManager.ProtectionUpdated -= OnSpreadChanged;
        UnderTilesObjectsManager.PreDestroyUnderTileObject -= OnToyUncovered;
        board.TurnEnded -= OnTurnEnded;
        BigObjectWithParts.PreDestroyBigObjectPartObject -= OnPartKnocked;
        targetCollector?.Dispose();
    }

    static float ProgressOf(TargetData goal) => Math.Clamp(goal switch
    {
        ProtectionTargetData { IsIncreasable: true, TargetMaxCount: var max } => max == 0 ? 1 : (float)goal.TargetCount / max,
        _ => goal.InitialCount == 0 ? 1 : 1 - (float)goal.TargetCount / goal.InitialCount,
    }, 0, 1);

    static DamageInfo DamageFrom(BoardObject source, int id, DamageType damageType) => new()
    {
        id = id,
        damageType = damageType,
        color = source.Color,
        type = source.ObjectType,
        boosterType = source.UseModule.Enabled ? source.UseModule.Booster : BoosterType.None,
    };

    /// <summary>A big object that becomes an ordinary one would jump to the middle of its anchor cell.</summary>
    static void LeaveCells(BoardObject obj)
    {
        var position = obj.Transform.Position;
        obj.BigObjectComponent?.Clear();
        obj.TryClearMyCell();
        obj.Transform.Position = position;
    }

    TargetData? FindGoal(ITarget target)
    {
        foreach (var goal in LevelProgress)
            if (target.IsTarget(goal))
                return goal;
        return null;
    }

    bool TryUpdateTarget(ITarget target, int? count)
    {
        if (FindGoal(target) is not { IsTargetDone: false } goal)
            return false;

        var step = goal is ProtectionTargetData { IsIncreasable: true } ? 1 : -1;
        goal.TargetCount = (ushort)(count ?? goal.TargetCount + step);
        return true;
    }

    void TryCollectTargets(BoardObject obj)
    {
        if (!targetsOnly.Add(obj))
            return;

        targetCollector!.Add(obj);
        obj.FallModule.Enabled = false;
        LeaveCells(obj);

        if (FindGoal(obj) is { TargetCount: > 0 } goal)
            goal.TargetCount--;
        obj.DestroyingType = DestroyingType.StepDestroying;
        CollectTargets(obj.GetTargetCollectible(), obj.Owner, obj.VisualComponent.FlyToUiCurve, () => TakeArrivedObject(obj));
    }

    void TakeArrivedObject(BoardObject obj)
    {
        obj.Owner.SetLayerWithChildren(DefaultTargetCollector.BoardLayer);
        board.TakeObject(obj);
        board.DamageManager.ForceBoardObjectKill(obj);
        targetsOnly.Remove(obj);
    }

    void CollectTargets(ITargetCollectible? collectible, SceneObject target, CurvePlacement curve, Action callback)
    {
        collectible ??= new DefaultTargetCollector();
        collectible.Initialize(minBoardObjectPositionX, boardObjectsLength, null);
        collectible.TargetCollect(target, curve, callback, zOrderShift, ref delayToMove);
    }

    void OnFlightStarted(ITarget target)
    {
        IsAnyTargetProcessing = true;
        zOrderShift += target is UnderTileObject ? FlightDepthStep : -FlightDepthStep;
    }

    void OnLastFlightEnded()
    {
        IsAnyTargetProcessing = false;
        zOrderShift = 0;
    }

    void OnCarpetCreated(ITarget carpet) => UpdateTarget(carpet);

    void OnSpreadChanged(ITarget layer, ProtectionType type) =>
        UpdateTarget(layer, board.GetSpreadableProtectionManager(type).CurrentProtectedCellsCount);

    void OnToyUncovered(UnderTileObject toy) =>
        TryFlyToTargets(toy, toy.Owner, toy.FlyToUiCurve, () => board.UnderTilesObjectsManager!.DestroyUnderTileObject(toy));

    /// <summary>Layers that spread are counted by their own managers.</summary>
    void OnProtectionRemoved(ProtectableObject owner, Cell? cell, Protection protection, IEntityLocker? locker)
    {
        if (protection.ProtectionType is not (ProtectionType.Web or ProtectionType.Carpet or ProtectionType.Oil))
            UpdateTarget(protection);
    }

    void OnPartKnocked(BigObjectPart knocked)
    {
        var flier = knocked.Part.Owner;
        if (!TryFlyToTargets(knocked.Part, flier, knocked.PartInfo.flyToUiCurve, () => flier.Destroy()))
            flier.Destroy();
    }

    void OnTurnEnded(bool isFakeTurn)
    {
        var state = GetTurnState(isFakeTurn);
        processTargets.Value?.Invoke(state);
        Match3Manager.Instance.SendPostProcessTargets(state);
    }

    TurnState GetTurnState(bool isFakeTurn)
    {
        if (isFakeTurn)
            return TurnState.Fake;

        var isUnfinished = targetsOnly.Count > 0 || board.CookiesManager is { AreCookiesMoving: true };
        return isUnfinished ? TurnState.Intermediate : TurnState.Final;
    }
}
