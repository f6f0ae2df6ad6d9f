using Engine;

namespace Modules.Pools;

/// <summary>Links a pooled copy to its pool.</summary>
public sealed class PoolableObjectInfo : Component
{
    internal ObjectPool? poolReference;
    internal bool inPool;

    public Transform CachedTransform => Transform;

    /// <summary>Gives the copy back, unless it is back already or its pool has gone.</summary>
    public void ReturnToPool()
    {
        if (poolReference.IsAlive() && !inPool)
            poolReference.Push(Owner);
    }

    public ObjectPool GetPool()
    {
        CheckPool();
        return poolReference!;
    }

    /// <summary>Makes an object without a pool the template of its own.</summary>
    public void CheckPool()
    {
        if (!poolReference.IsAlive())
            poolReference = PoolManager.Instance.PoolForObject(Owner);
    }
}
