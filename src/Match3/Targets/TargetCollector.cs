namespace Modules.Match3;

/// <summary>The targets in flight to their goal slots. One is removed when the pool takes it back or its goal reports it.</summary>
public sealed class TargetCollector : IDisposable
{
    readonly List<ITarget> targets = [];
    readonly Action<ITarget>? onFill;
    readonly Action? onEmpty;
    readonly Board board;

    public TargetCollector(Board board, Action<ITarget>? onFill, Action? onEmpty)
    {
        this.board = board;
        this.onFill = onFill;
        this.onEmpty = onEmpty;
        board.ObjectsPool.BoardObjectKilled += Remove;
        TargetManager.TargetsUpdated += OnTargetsUpdated;
    }

    public void Add(ITarget obj)
    {
        targets.Add(obj);
        onFill?.Invoke(obj);
    }

    public void Dispose()
    {
        board.ObjectsPool.BoardObjectKilled -= Remove;
        TargetManager.TargetsUpdated -= OnTargetsUpdated;
    }

    void OnTargetsUpdated(ITarget target, int? count) => Remove(target);

    void Remove(ITarget target)
    {
        if (targets.Remove(target) && targets.Count == 0)
            onEmpty?.Invoke();
    }
}
