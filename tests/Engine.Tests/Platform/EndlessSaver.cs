using Engine.Platform;

namespace Engine.Tests.Platform;

/// <summary>Saves many stores for as long as its process lives and prints each finished save.</summary>
static class EndlessSaver
{
    public const int StoreCount = 20;

    const int KeyCount = 50;
    /// <summary>The saves that the values of a store come from: one, if it is whole.</summary>
    public static int[] Read(string folder, int store)
    {
        var preferences = new Preferences(StorePath(folder, store));
        return [.. Enumerable.Range(0, KeyCount).Select(key => preferences.GetInt($"key{key}")).Distinct()];
    }

    public static void Run(string folder)
    {
        var threads = Enumerable.Range(0, StoreCount).Select(store => new Thread(() => Save(folder, store))).ToList();
        threads.ForEach(thread => thread.Start());
        threads.ForEach(thread => thread.Join());
    }

    static void Save(string folder, int store)
    {
        var preferences = new Preferences(StorePath(folder, store));
        for (var generation = preferences.GetInt("key0") + 1; ; generation++)
        {
            for (var key = 0; key < KeyCount; key++)
                preferences.SetInt($"key{key}", generation);
            preferences.Save();
            Console.WriteLine($"{store} {generation} .");
        }
    }

    static string StorePath(string folder, int store) => Path.Combine(folder, $"store{store}");
}
