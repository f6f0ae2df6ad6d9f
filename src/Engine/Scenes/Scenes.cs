namespace Engine;

/// <summary>
/// The scene manager. Scenes are built in code, registered by name, loaded additively and unloaded by handle. Requests run in order,
/// never inside the requesting call, and at most one scene is activated per frame.
/// </summary>
public static class Scenes
{
    sealed class State
    {
        internal readonly Dictionary<string, Builder> builders = [];
        internal readonly List<Scene> loaded = [];
        internal readonly Scene main = new("Main") { IsAwake = true, IsLoaded = true };
        internal readonly Scene templates = new("Templates");
        internal readonly Scene detached = new("Aside");
        internal Scene home;
        internal Scene? building;
        internal Action<Scene>? whenLoaded;
        internal Action<Scene>? whenUnloaded;

        internal State()
        {
            home = main;
            loaded.Add(main);
        }
    }

    sealed record Builder(Action Build, bool IsHome);

    static readonly Static<State> state = new(() => new State());

    /// <summary>The persistent scene, which is never unloaded.</summary>
    public static Scene Main => state.Value.main;

    /// <summary>In order of loading, the main scene first.</summary>
    public static IReadOnlyList<Scene> Loaded => state.Value.loaded;

    /// <summary>The scene that a new object without a parent joins.</summary>
    internal static Scene HomeOfNewObjects => state.Value.building ?? state.Value.home;

    /// <summary>Raised when the objects of a scene were created and enabled, and before any is started.</summary>
    public static event Action<Scene> WhenLoaded
    {
        add => state.Value.whenLoaded += value;
        remove => state.Value.whenLoaded -= value;
    }

    /// <summary>Raised when the objects of a scene are destroyed.</summary>
    public static event Action<Scene> WhenUnloaded
    {
        add => state.Value.whenUnloaded += value;
        remove => state.Value.whenUnloaded -= value;
    }

    /// <summary>
    /// Registers a scene's builder, whose objects stay inactive until the scene is activated. While a home scene is loaded, objects
    /// created without a parent belong to it.
    /// </summary>
    public static void Register(string name, Action build, bool isHome = false) =>
        state.Value.builders[name] = new Builder(build, isHome);

    public static bool IsRegistered(string name) => state.Value.builders.ContainsKey(name);

    public static bool IsLoaded(string name) => Find(name) is not null;

    /// <summary>The first loaded scene of that name.</summary>
    public static Scene? Find(string name)
    {
        foreach (var scene in state.Value.loaded)
            if (scene.Name == name)
                return scene;
        return null;
    }

    /// <summary>Builds a scene's objects into the main scene synchronously, to start the game.</summary>
    public static void OpenMain(string name)
    {
        if (!state.Value.builders.TryGetValue(name, out var builder))
            throw new InvalidOperationException($"There is no scene '{name}' to start with.");

        Main.IsAwake = false;
        BuildInto(Main, builder.Build);
        Main.Activate();
        Notify(state.Value.whenLoaded, Main);
    }

    /// <summary>Requests a load. An unknown name is logged, and the operation finishes without a scene.</summary>
    public static SceneLoad Load(string name) => Operations.Add(new SceneLoad(name));

    /// <summary>Requests an unload. A scene that is no longer loaded is ignored.</summary>
    public static SceneUnload Unload(Scene scene) => Operations.Add(new SceneUnload(scene));

    /// <summary>All components of a class or interface on active objects, scene by scene, depth first.</summary>
    public static List<T> FindAll<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var scene in state.Value.loaded)
            foreach (var root in scene.roots)
                if (!root.isMarked)
                    root.CollectWithChildren(found, withInactive);

        return found;
    }

    /// <summary>The first component of a class or interface on active objects.</summary>
    public static T? FindFirst<T>(bool withInactive = false) where T : class
    {
        foreach (var scene in state.Value.loaded)
            foreach (var root in scene.roots)
                if (!root.isMarked && root.FindInChildren<T>(withInactive) is { } found)
                    return found;

        return null;
    }

    /// <summary>The first active object of exactly that name.</summary>
    public static SceneObject? FindObject(string name)
    {
        foreach (var transform in FindAll<Transform>())
            if (transform.Owner.Name == name)
                return transform.Owner;

        return null;
    }

    /// <summary>Runs a template's builder. Its objects stay inactive; only copies of them run.</summary>
    internal static T BuildTemplate<T>(Func<T> build) => BuildIn(state.Value.templates, build);

    /// <summary>Runs a builder whose objects stay inactive until they are moved into a loaded scene.</summary>
    internal static T BuildDetached<T>(Func<T> build) => BuildIn(state.Value.detached, build);

    static T BuildIn<T>(Scene scene, Func<T> build)
    {
        var outer = state.Value.building;
        state.Value.building = scene;
        try
        {
            return build();
        }
        finally
        {
            state.Value.building = outer;
        }
    }

    /// <summary>Builds a scene without activating it.</summary>
    internal static Scene? Build(string name)
    {
        if (!state.Value.builders.TryGetValue(name, out var builder))
        {
            Log.Error($"There is no scene '{name}'.");
            return null;
        }

        var scene = new Scene(name) { IsHome = builder.IsHome };
        BuildInto(scene, builder.Build);
        return scene;
    }

    internal static void Open(Scene scene)
    {
        if (scene.IsHome)
            state.Value.home = scene;
        state.Value.loaded.Add(scene);
        scene.Activate();
        Notify(state.Value.whenLoaded, scene);
    }

    internal static void Close(Scene scene)
    {
        if (scene == Main)
            Log.Error("The main scene can't be unloaded.");
        if (scene == Main || !state.Value.loaded.Contains(scene))
            return;

        if (state.Value.home == scene)
            state.Value.home = Main;
        scene.End();
        state.Value.loaded.Remove(scene);
        Notify(state.Value.whenUnloaded, scene);
    }

    static void BuildInto(Scene scene, Action build)
    {
        try
        {
            BuildIn(scene, () =>
            {
                build();
                return scene;
            });
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Building {scene}");
        }
    }

    static void Notify(Action<Scene>? listeners, Scene scene) =>
        Listeners.Call(listeners, scene, listener => listener(scene));
}
