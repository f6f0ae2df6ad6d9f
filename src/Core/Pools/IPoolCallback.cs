namespace Modules.Pools;

/// <summary>For components that want to know when their object leaves or enters its pool.</summary>
public interface IPoolCallback
{
    /// <summary>Taken out; heard on the object and on everything active below it.</summary>
    void OnCreateFromPool();

    /// <summary>Given back; heard on the object and on everything active below it.</summary>
    void OnReturnToPool();

    /// <summary>Taken out; heard on the object itself only, after the other.</summary>
    void OnPop();

    /// <summary>Given back; heard on the object itself only, after the other.</summary>
    void OnPush();
}
