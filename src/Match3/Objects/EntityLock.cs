namespace Modules.Match3;

/// <summary>A lock that several holders can take; it is held as long as one of them is left.</summary>
public sealed class EntityLock
{
    readonly HashSet<IEntityLocker> locks = [];

    public void Lock(IEntityLocker locker) => locks.Add(locker);

    public void Unlock(IEntityLocker locker) => locks.Remove(locker);

    public void UnlockAll() => locks.Clear();

    public bool IsLockContainsLocker(IEntityLocker locker) => locks.Contains(locker);

    public bool IsLocked() => locks.Count > 0;

    /// <summary>Whether a holder other than the ignored ones has it. If the first ignored one is null, no holder is ignored.</summary>
    public bool IsLocked(params ReadOnlySpan<IEntityLocker?> ignored)
    {
        if (locks.Count == 0 || ignored.IsEmpty || ignored[0] is null)
            return IsLocked();

        var others = locks.Count;
        foreach (var locker in ignored)
            if (locker is not null && locks.Contains(locker))
                others--;
        return others > 0;
    }
}
