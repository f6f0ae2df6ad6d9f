using System.Diagnostics.CodeAnalysis;

namespace Modules.Collections;

/// <summary>Fills sets, and reads them by place.</summary>
public static class HashSetExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this HashSet<T>? set) => set is null or { Count: 0 };

    public static void AddIfNotContains<T>(this HashSet<T> set, T item) => set.Add(item);

    public static void AddRange<T>(this HashSet<T> set, IEnumerable<T> sequence) => set.UnionWith(sequence);

    public static void AddRangeIfNotContains<T>(this HashSet<T> set, IEnumerable<T> sequence) => set.UnionWith(sequence);

    /// <summary>The element at that place of the set's own order, found by walking there; the default if there is none.</summary>
    public static T? ItemAtIndexLinear<T>(this HashSet<T>? set, int index) =>
        set is null ? default : set.ElementAtOrDefault(index);
}
