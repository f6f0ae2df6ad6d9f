using Engine;
using Modules.Logging;
using Modules.Singletons;

namespace Modules.Pools;

/// <summary>Finds or creates the pool of a template. Pools placed below the manager are registered when it is created.</summary>
public sealed class PoolManager : SingletonComponent<PoolManager>
{
    readonly List<ObjectPool> pools = [];
    readonly Dictionary<int, ObjectPool> poolMap = [];
    Transform? poolObjectsRoot;

    public static new PoolManager Instance => InstanceIfExist ?? CreatePersistent(nameof(PoolManager)).Add<PoolManager>();

    /// <summary>The parent of copies whose pool hasn't started yet.</summary>
    public Transform PoolObjectsRoot =>
        poolObjectsRoot.IsAlive() ? poolObjectsRoot : poolObjectsRoot = CreatePersistent(nameof(PoolObjectsRoot)).Transform;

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

    /// <summary>Unregisters a pool without destroying it or its copies.</summary>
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

    /// <summary>Pools and their copies must outlive the scene that first needs them.</summary>
    static SceneObject CreatePersistent(string name)
    {
        var made = new SceneObject(name);
        made.MakePersistent();
        return made;
    }
}
