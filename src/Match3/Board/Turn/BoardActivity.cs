namespace Modules.Match3;

/// <summary>Tells whether anything on a board is still at work, which keeps a turn from ending.</summary>
sealed class BoardActivity(Board board)
{
    /// <summary>Held by whatever destroys outside the cells, such as a rocket in flight.</summary>
    public EntityLock BoardDamagingLock { get; } = new();

    public bool IsSomethingDestroying => BoardDamagingLock.IsLocked() || board.Cells().Any(static cell => cell.IsActive && IsBusy(cell));

    public bool IsSomethingInProcess =>
        IsSomethingDestroying || board.BoostersManager.IsInLevelBoosterProcessing
        || board.CookiesManager is { AreCookiesMoving: true } or { IsAnyCookieCompleting: true };

    public bool IsAnyCellMoving => board.Cells().Any(static cell => cell.Content is { MoveModule.IsBusy: true });

    static bool IsBusy(Cell cell) =>
        cell.HasDestroyingProtections()
        || cell.Content is { } content && IsBusy(content)
        || cell.IsBonusLocked()
        || cell.IsRocketLocked()
        || cell.IsFallingLocked();

    static bool IsBusy(BoardObject content) =>
        content.HasDestroyingProtections()
        || content.DestroyingType != DestroyingType.None
        || content.MoveModule.IsBusy
        || content.FallModule.IsFalling;
}
