using Engine;
using Modules.Logging;

namespace Modules.Singletons;

/// <summary>Tracks the single instance of a manager type, and creates an empty one when it is requested too early.</summary>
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

    /// <summary>The persistent parent of all managers that were created on demand.</summary>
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

    /// <summary>Counts a created instance. Only the first of several is registered.</summary>
    public static void InternalAwake(T instance)
    {
        if (++state.Value.globalInstanceCount > 1)
            CustomDebug.LogWarning($"More than one awake of SingletonComponent {typeof(T).Name}");
        else
            state.Value.instanceT = instance;
    }

    /// <summary>Counts a destroyed instance. After the last one, none is created on demand, but a scene can still bring a new one.</summary>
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
