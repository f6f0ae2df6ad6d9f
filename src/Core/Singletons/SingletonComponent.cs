using Engine;

namespace Modules.Singletons;

/// <summary>
/// Base of the managers: components with one globally reachable instance. T is the deriving class. Overrides of the created and
/// destroyed hooks must call the base.
/// </summary>
public abstract class SingletonComponent<T> : Component, ISingletonComponent where T : SingletonComponent<T>, new()
{
    /// <summary>The instance. It is created on demand if there never was one, and null after the last one was destroyed.</summary>
    public static T Instance => AutoSingleton<T>.GetSingleton(true)!;

    /// <summary>The instance, or null. Use it in shutdown code, which may run after the manager is gone.</summary>
    public static T? InstanceIfExist => AutoSingleton<T>.GetSingleton(false);

    public static bool HasFoundInstance => AutoSingleton<T>.HasFoundInstance();

    public virtual bool IsSingletonObject => true;

    protected override void OnCreated()
    {
        if (IsSingletonObject)
            AutoSingleton<T>.InternalAwake((T)this);
    }

    protected override void OnDestroyed()
    {
        if (IsSingletonObject)
            AutoSingleton<T>.InternalDestroy();
    }
}
