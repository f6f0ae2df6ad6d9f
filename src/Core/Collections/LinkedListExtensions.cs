using System.Diagnostics.CodeAnalysis;

namespace Modules.Collections;

/// <summary>An emptiness test and AddRange for linked lists.</summary>
public static class LinkedListExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this LinkedList<T>? list) => list is null or { Count: 0 };

    public static void AddRangeAsLast<T>(this LinkedList<T> list, IEnumerable<T> sequence)
    {
        foreach (var element in sequence)
            list.AddLast(element);
    }
}
