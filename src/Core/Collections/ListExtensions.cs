using System.Diagnostics.CodeAnalysis;

namespace Modules.Collections;

/// <summary>Lists used as queues.</summary>
public static class ListExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IList<T>? list) => list is null or { Count: 0 };

    /// <summary>The first element, or the default where there is none.</summary>
    public static T? First<T>(this IList<T>? list) => list.IsNullOrEmpty() ? default : list[0];

    /// <summary>The last element, or the default where there is none.</summary>
    public static T? Last<T>(this IList<T>? list) => list.IsNullOrEmpty() ? default : list[^1];

    public static void Enqueue<T>(this IList<T> list, T item) => list.Add(item);

    /// <summary>Removes and returns the first element; throws if the list is empty.</summary>
    public static T Dequeue<T>(this IList<T> list)
    {
        var item = list[0];
        list.RemoveAt(0);
        return item;
    }

    /// <summary>Returns the first element without removing it; throws if the list is empty.</summary>
    public static T Peek<T>(this IList<T> list) => list[0];
}
