using System.Diagnostics.CodeAnalysis;

namespace Modules.Collections;

/// <summary>Adding to sets, and reading them by index.</summary>
public static class HashSetExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this HashSet<T>? set) => set is null or { Count: 0 };

    public static void AddIfNotContains<T>(this HashSet<T> set, T item) => set.Add(item);

    public static void AddRange<T>(this HashSet<T> set, IEnumerable<T> sequence) => set.UnionWith(sequence);

    public static void AddRangeIfNotContains<T>(this HashSet<T> set, IEnumerable<T> sequence) => set.UnionWith(sequence);

    /// <summary>The element at an index of the enumeration order, in linear time; the default if out of range.</summary>
    public static T? ItemAtIndexLinear<T>(this HashSet<T>? set, int index) =>
        set is null ? default : set.ElementAtOrDefault(index);
}
