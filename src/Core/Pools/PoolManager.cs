using Engine;
using Modules.Logging;
using Modules.Singletons;

namespace Modules.Pools;

/// <summary>Finds the pool of a template, or makes it. Pools that hang below it from the start are known to it too.</summary>
public sealed class PoolManager : SingletonComponent<PoolManager>
{
    readonly List<ObjectPool> pools = [];
    readonly Dictionary<int, ObjectPool> poolMap = [];
    Transform? poolObjectsRoot;

    public static new PoolManager Instance => InstanceIfExist ?? MakeLasting(nameof(PoolManager)).Add<PoolManager>();

    /// <summary>Where copies wait whose pool hasn't started yet.</summary>
    public Transform PoolObjectsRoot =>
        poolObjectsRoot.IsAlive() ? poolObjectsRoot : poolObjectsRoot = MakeLasting(nameof(PoolObjectsRoot)).Transform;

    public ObjectPool? FindPool(SceneObject template) => poolMap.GetValueOrDefault(template.Id);

    public ObjectPool PoolForObject(SceneObject template)
    {
        if (FindPool(template) is { } known)
            return known;

        var pool = Owner.AddChild($"{template.Name}Pool").Add<ObjectPool>();
        pool.template = template;
        pool.autoExtend = true;
        pools.Add(pool);
        return poolMap[template.Id] = pool;
    }

    /// <summary>Forgets a pool, which stays as it is.</summary>
    public void RemoveObjectPool(ObjectPool? pool)
    {
        if (pool.IsAlive() && pools.Remove(pool) && pool.template is { } template && FindPool(template) == pool)
            poolMap.Remove(template.Id);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        pools.AddRange(Owner.FindAllInChildren<ObjectPool>(withInactive: true));
        foreach (var pool in pools)
            if (!pool.template.IsAlive())
                CustomDebug.LogError($"Missing template in pool : {pool.Owner.Name}", pool);
            else if (!poolMap.TryAdd(pool.template.Id, pool))
                CustomDebug.LogError($"Duplicate : {pool.template.Name}", pool);
    }

    /// <summary>Pools and what waits in them outlive the scene that first needs them.</summary>
    static SceneObject MakeLasting(string name)
    {
        var made = new SceneObject(name);
        made.MakePersistent();
        return made;
    }
}
