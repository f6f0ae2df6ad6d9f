using Engine;
using Modules.Logging;

namespace Modules.Singletons;

/// <summary>Knows the one instance of a manager and makes it when it is asked for too early.</summary>
public static class AutoSingleton<T> where T : Component, new()
{
    sealed class State
    {
        internal T? instanceT;
        internal int globalInstanceCount;
        internal bool destroySingletonCalled;
        internal Transform? autoCreateRoot;
    }

    const string AutocreateRootName = "AutoSingletons";

    static readonly Static<State> state = new(() => new State());

    /// <summary>Where managers of all types hang that nobody placed. It lasts as long as the game.</summary>
    public static Transform AutocreateRoot
    {
        get
        {
            if (state.Value.autoCreateRoot is { } known && known.IsAlive())
                return known;

            var root = Scenes.FindObject(AutocreateRootName) ?? new SceneObject(AutocreateRootName);
            root.MakePersistent();
            return state.Value.autoCreateRoot = root.Transform;
        }
    }

    public static bool HasFoundInstance() => state.Value.instanceT.IsAlive();

    /// <summary>Takes in an instance that was created. Only the first of several is registered.</summary>
    public static void InternalAwake(T instance)
    {
        if (++state.Value.globalInstanceCount > 1)
            CustomDebug.LogWarning($"More than one awake of SingletonComponent {typeof(T).Name}");
        else
            state.Value.instanceT = instance;
    }

    /// <summary>Forgets the last instance. From then on none is made on demand; one that is placed anew still counts.</summary>
    public static void InternalDestroy()
    {
        if (state.Value.globalInstanceCount <= 0)
        {
            CustomDebug.LogWarning($"More than one destroy of SingletonComponent {typeof(T).Name}");
            return;
        }

        if (--state.Value.globalInstanceCount > 0)
            return;
        state.Value.destroySingletonCalled = true;
        state.Value.instanceT = null;
    }

    public static T? GetSingleton(bool autoCreate)
    {
        var known = state.Value;
        if (known.instanceT.IsAlive())
            return known.instanceT;

        return known.instanceT = autoCreate && !known.destroySingletonCalled ? Create() : null;
    }

    static T? Create()
    {
        var owner = new SceneObject(typeof(T).Name, AutocreateRoot);
        owner.Add<T>();
        CustomDebug.LogWarning($"Create singleton : {typeof(T).Name}");

        var created = owner.Find<T>();
        if (created is null)
            CustomDebug.LogError($"Auto created object does not have component {typeof(T).Name}");
        return created;
    }
}
