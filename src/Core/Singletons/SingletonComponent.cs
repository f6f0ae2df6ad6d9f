using Engine;

namespace Modules.Singletons;

/// <summary>
/// Base of the managers: components of which one exists, reached from anywhere. The class names itself as T.
/// What overrides the created or destroyed hook calls the base from it.
/// </summary>
public abstract class SingletonComponent<T> : Component, ISingletonComponent where T : SingletonComponent<T>, new()
{
    /// <summary>The manager, made empty when there has been none yet; none once the last one went.</summary>
    public static T Instance => AutoSingleton<T>.GetSingleton(true)!;

    /// <summary>The manager, or none. For what is done while things end, and may come late.</summary>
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
