using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// The registry of everything that the game loads by path: templates and settings built in code, and packed content. An asset is
/// created on first use and shared from then on.
/// </summary>
public static class Resources
{
    sealed class Entry(string path, Func<object> make, Action? prepare)
    {
        readonly Lock sync = new();
        object? asset;

        internal Action? Prepare => prepare;

        /// <summary>Whether its builder threw. The error is logged and the asset counts as missing.</summary>
        internal bool IsBroken { get; private set; }

        internal object? Asset
        {
            get
            {
                lock (sync)
                    return asset.IsAlive() ? asset : asset = Make();
            }
        }

        object? Make()
        {
            try
            {
                IsBroken = false;
                return Scenes.BuildTemplate(make);
            }
            catch (Exception exception)
            {
                IsBroken = true;
                Log.Exception(exception, $"Resource '{path}'");
                return null;
            }
        }
    }

    static readonly Static<ConcurrentDictionary<string, Entry>> entries = new(() => new(StringComparer.Ordinal));

    /// <summary>
    /// Registers an asset's builder; that of a template returns its root object. The optional preparation does the slow part of a
    /// background load on another thread.
    /// </summary>
    public static void Register(string path, Func<object> make, Action? prepare = null) =>
        entries.Value[path] = new Entry(path, make, prepare);

    /// <summary>The asset of that path and type. A missing one is logged and returns null.</summary>
    public static T? Load<T>(string path) where T : class
    {
        if (Find<T>(path) is { } asset)
            return asset;

        if (!entries.Value.TryGetValue(path, out var entry) || !entry.IsBroken)
            Log.Warning($"There is no {typeof(T).Name} '{path}' among the resources.");
        return null;
    }

    /// <summary>The asset of that path and type, or null. A component type is looked up on the root of a template.</summary>
    public static T? Find<T>(string path) where T : class
    {
        if (!entries.Value.TryGetValue(path, out var entry))
            return null;

        return entry.Asset switch
        {
            T asset => asset,
            SceneObject template when typeof(T).IsAssignableTo(typeof(Component)) => template.Find<T>(),
            _ => null,
        };
    }

    /// <summary>Loads asynchronously; the result is available in the next frame at the earliest.</summary>
    public static ResourceLoad<T> LoadInBackground<T>(string path) where T : class =>
        Operations.Add(new ResourceLoad<T>(path));

    /// <summary>Does the slow part of loading an asset on another thread. Nothing waits for it; a failure is logged by the load itself.</summary>
    public static void PrepareInBackground(string path) => Task.Run(() => Prepare(path));

    /// <summary>All assets of a type below a folder, in ordinal order of their paths.</summary>
    public static List<T> LoadAll<T>(string folder) where T : class => [.. PathsIn(folder).Select(Find<T>).OfType<T>()];

    /// <summary>All paths below a folder, in ordinal order.</summary>
    public static List<string> PathsIn(string folder)
    {
        var start = folder.Length == 0 ? "" : folder.TrimEnd('/') + "/";
        var paths = entries.Value.Keys.Where(path => path.StartsWith(start, StringComparison.Ordinal)).ToList();
        paths.Sort(StringComparer.Ordinal);
        return paths;
    }

    internal static void Prepare(string path)
    {
        if (entries.Value.TryGetValue(path, out var entry))
            entry.Prepare?.Invoke();
    }
}
