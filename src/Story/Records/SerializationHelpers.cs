namespace Modules.Story;

/// <summary>Copies of lists, and look-ups in lists of named records.</summary>
public static class SerializationHelpers
{
    /// <summary>Replaces the list's items with copies of the source's.</summary>
    public static void CopyFrom<T>(this List<T> target, IReadOnlyList<T> source, Func<T, T> copy)
    {
        target.Clear();
        foreach (var item in source)
            target.Add(copy(item));
    }

    /// <summary>The first element of that name, or null.</summary>
    public static T? FindElement<T>(this IReadOnlyList<T> list, string? name) where T : NamedData =>
        list.FindElementIndex(name) is var index and >= 0 ? list[index] : null;

    /// <summary>The index of the first element of that name, or -1.</summary>
    public static int FindElementIndex<T>(this IReadOnlyList<T> list, string? name) where T : NamedData
    {
        for (var i = 0; i < list.Count; i++)
            if (list[i].Name == name)
                return i;
        return -1;
    }

    /// <summary>The element before the first one of that name, or null.</summary>
    public static T? FindElementUpper<T>(this IReadOnlyList<T> list, string? name) where T : NamedData =>
        list.FindElementIndex(name) is var index and > 0 ? list[index - 1] : null;
}
