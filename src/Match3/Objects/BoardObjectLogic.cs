using Engine;
using Engine.Tweens;
using Modules.Scheduling;

namespace Modules.Match3;

/// <summary>
/// What a kind of object, a merge of boosters or a tool does when it is used. The library holds templates; whoever executes a
/// logic works on a clone.
/// </summary>
public abstract class BoardObjectLogic
{
    static readonly Static<Action?> boardObjectDestroyed = new(() => null);
    static readonly Static<Action<Cell>?> carpetCreationNeeded = new(() => null);

    /// <summary>The effect objects that it has spawned and may have to stop.</summary>
    protected readonly List<SceneObject> particles = [];

    /// <summary>Set when the incoming damage cannot be reused, so that the logic must start one of its own.</summary>
    protected bool isDamageInfoReinitNeeded;

    /// <summary>Raised when a logic has struck an object that has no logic of its own.</summary>
    public static event Action BoardObjectDestroyed
    {
        add => boardObjectDestroyed.Value += value;
        remove => boardObjectDestroyed.Value -= value;
    }

    /// <summary>Raised when a logic's damage should lay carpet on a cell.</summary>
    public static event Action<Cell> CarpetCreationNeeded
    {
        add => carpetCreationNeeded.Value += value;
        remove => carpetCreationNeeded.Value -= value;
    }

    public static bool CanDestroyBoardObject(Cell cell) => !cell.IsContentNull || cell.Protections.Count > 0;

    /// <summary>Runs the callback, then damages the cell unless there is nothing in it to damage.</summary>
    public static void DestroyBoardObject(
        Board board, Cell cell, DamageInfo damageInfo, bool isCarpetNeeded, IEntityLocker? bonusLockIgnore = null, Action? destroyCallBack = null)
    {
        destroyCallBack?.Invoke();
        var content = cell.Content;
        if (!CanDestroyBoardObject(cell))
            return;

        ApplyDamage(board, cell, damageInfo, isCarpetNeeded, bonusLockIgnore);
        if (content is { UseModule.Enabled: false })
            boardObjectDestroyed.Value?.Invoke();
        CreateAreaEffect(cell.Transform);
    }

    /// <summary>Damages a cell, empty or not; of an inactive or spawner cell only the walls.</summary>
    public static void DamageCell(Board board, Cell cell, DamageInfo damageInfo, bool isCarpetNeeded, IEntityLocker? bonusLockIgnore = null)
    {
        if (!cell.IsActiveAndNotSpawner)
        {
            DamageManager.ApplyWallsOnlyDamage(cell, damageInfo);
            return;
        }

        ApplyDamage(board, cell, damageInfo, isCarpetNeeded, bonusLockIgnore);
        CreateAreaEffect(cell.Transform);
    }

    public static void SendCarpetCreationEvent(Cell cell) => carpetCreationNeeded.Value?.Invoke(cell);

    public static void CreateAreaEffect(Transform transform) => Visuals.Library.Play(FxType.BoosterArea, null, transform.Position);

    /// <summary>Runs an action after scaled seconds, unless the board is gone by then. All delays of logics go through here.</summary>
    public static void CallWithDelay(Board board, float seconds, Action action) =>
        Scheduler.Instance.CallMethodWithDelay(board, () =>
        {
            if (board.IsAlive())
                action();
        }, seconds, false);

    /// <summary>Destroys the cell's content after a delay, or at once when that is 0.</summary>
    public void DestroyBoardObject(Board board, Cell cell, float delayToDestroy, DamageInfo damageSource, bool isCarpetNeeded,
        IEntityLocker? bonusLockIgnore = null, Action? destroyCallback = null)
    {
        if (Floats.AreNearlyEqual(delayToDestroy, 0))
            Strike();
        else
            CallWithDelay(board, delayToDestroy, Strike);

        void Strike() => DestroyBoardObject(board, cell, damageSource, isCarpetNeeded, bonusLockIgnore, destroyCallback);
    }

    /// <summary>Fires the logic at a cell. The base only prepares the damage for reuse.</summary>
    public virtual void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded) => DamageInfoReinitialize(damageInfo);

    /// <summary>
    /// A match's damage continues as ordinary damage with the same id, so that the match's other members are not hit twice.
    /// </summary>
    public void DamageInfoReinitialize(DamageInfo? damageInfo)
    {
        isDamageInfoReinitNeeded = damageInfo is null || !damageInfo.damageType.HasFlag(DamageType.Match);
        if (!isDamageInfoReinitNeeded)
            damageInfo!.damageType = DamageType.UsualDestroy;
    }

    public virtual void InitBigObjectParts(BoardObject content) { }

    public virtual bool IsBigObjectPartsExist(BoardObject content) => false;

    public virtual Engine.Drawing.Sprite? GetRandomSpriteByColor(ObjectColor color) => null;

    public virtual Engine.Animation.SkeletonData? GetRandomSkeletonAnimation() => null;

    /// <summary>True when a hit was absorbed by detaching something, so that the object survives it.</summary>
    public virtual bool TryDetachObject(Board board, BoardObject content) => false;

    /// <summary>Stops the motions of the effect objects that it has spawned.</summary>
    public virtual void ClearBoosters()
    {
        foreach (var particle in particles)
            if (particle.IsAlive())
                Tween.KillByTarget(particle);
    }

    /// <summary>A fresh logic with the same settings.</summary>
    public abstract BoardObjectLogic Clone();

    /// <summary>After the base has run: the incoming damage if the logic reuses it, null if it must create its own.</summary>
    protected DamageInfo? ReusableDamage(DamageInfo? damageInfo) =>
        isDamageInfoReinitNeeded || damageInfo?.boosterType == BoosterType.Rainbow ? null : damageInfo;

    static void ApplyDamage(Board board, Cell cell, DamageInfo damageInfo, bool isCarpetNeeded, IEntityLocker? bonusLockIgnore)
    {
        if (isCarpetNeeded)
            SendCarpetCreationEvent(cell);
        board.DamageManager.ApplyUsualDamage(cell, damageInfo, bonusLockIgnore, allowDamageNeighbor: true);
    }
}
