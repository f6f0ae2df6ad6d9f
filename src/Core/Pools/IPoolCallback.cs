namespace Modules.Pools;

/// <summary>For components that want to know when their object leaves or enters its pool.</summary>
public interface IPoolCallback
{
    /// <summary>Called on the object and its active descendants when it is taken from the pool.</summary>
    void OnCreateFromPool();

    /// <summary>Called on the object and its active descendants when it is returned.</summary>
    void OnReturnToPool();

    /// <summary>Called on the object itself only, after <see cref="OnCreateFromPool"/>.</summary>
    void OnPop();

    /// <summary>Called on the object itself only, after <see cref="OnReturnToPool"/>.</summary>
    void OnPush();
}
