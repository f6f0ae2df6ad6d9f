using Engine;

namespace Modules.Pools;

/// <summary>Takes copies of templates from their pools and gives them back.</summary>
public static class ObjectPoolHelper
{
    /// <summary>
    /// A copy from the template's pool. Without a pool, or from an empty one that doesn't extend, it is a plain copy for which
    /// the action isn't called.
    /// </summary>
    public static SceneObject Clone(SceneObject template, bool autocreatepool = true, Action<SceneObject>? preAction = null) =>
        FindPool(template, autocreatepool)?.Pop(preAction) ?? template.Instantiate();

    /// <summary>Gives a copy back to its pool, or destroys an object that has none.</summary>
    public static void ReturnToPool(SceneObject copy)
    {
        if (copy.Find<PoolableObjectInfo>() is { } info)
            info.ReturnToPool();
        else
            copy.Destroy();
    }

    static ObjectPool? FindPool(SceneObject template, bool autocreatepool)
    {
        if (template.Find<PoolableObjectInfo>() is { } info)
            return info.GetPool();
        return autocreatepool ? PoolManager.Instance.PoolForObject(template) : null;
    }
}
