namespace Quenlith.Downloading.RoutineChains;

/// <summary>A pool of plain objects, kept on a stack.</summary>
public class MemoryPool<T>(Action<T>? onSpawn = null, Action<T>? onDespawn = null) where T : new()
{
    readonly Stack<T> pool = [];

    public T Spawn()
    {
        var item = pool.TryPop(out var used) ? used : new T();
        onSpawn?.Invoke(item);
        return item;
    }

    public void Despawn(T item)
    {
        onDespawn?.Invoke(item);
        pool.Push(item);
    }
}

/// <summary>A pool whose objects are initialized with a value whenever they are spawned.</summary>
public class MemoryPool<T, TParam>(Action<T, TParam>? onSpawn = null, Action<T>? onDespawn = null) where T : new()
{
    readonly MemoryPool<T> pool = new(onDespawn: onDespawn);

    public T Spawn(TParam init)
    {
        var item = pool.Spawn();
        onSpawn?.Invoke(item, init);
        return item;
    }

    public void Despawn(T item) => pool.Despawn(item);
}
