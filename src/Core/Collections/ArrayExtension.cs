using Engine;

namespace Modules.Collections;

/// <summary>Picks, shuffles, compares and inserts in lists, arrays and sequences.</summary>
public static class ArrayExtension
{
    /// <summary>The first element, or the default of an empty list.</summary>
    public static T? FirstObject<T>(this IList<T> list) => list.Count == 0 ? default : list[0];

    /// <summary>The last element, or the default of an empty list.</summary>
    public static T? LastObject<T>(this IList<T> list) => list.Count == 0 ? default : list[^1];

    /// <summary>A random element, or the default for an empty list.</summary>
    public static T? RandomObject<T>(this IList<T> list) => list.Count == 0 ? default : list[Chance.Range(0, list.Count)];

    /// <summary>A random selection without repeats. The count is clamped between 1 and the number of elements.</summary>
    public static List<T> RandomObjects<T>(this IEnumerable<T> sequence, int elementsCount)
    {
        var elements = sequence.ToList();
        elements.Shuffle();
        return elements[..Math.Min(Math.Max(elementsCount, 1), elements.Count)];
    }

    public static void Shuffle<T>(this IList<T> list)
    {
        for (var n = list.Count; n > 1; n--)
        {
            var j = Chance.Range(0, n);
            (list[j], list[n - 1]) = (list[n - 1], list[j]);
        }
    }

    /// <summary>The symmetric difference: the elements only in the first list, then those only in the second.</summary>
    public static List<T> Diff<T>(this IList<T> list1, IList<T> list2) =>
        [.. list1.Where(element => !list2.Contains(element)), .. list2.Where(element => !list1.Contains(element))];

    /// <summary>Whether both lists hold the same objects in the same order. Null and destroyed entries of the first match anything.</summary>
    public static bool ArrayEqual<T>(this IList<T>? list1, IList<T>? list2) where T : EngineObject?
    {
        if (list1 is null || list2 is null || list1.Count != list2.Count)
            return false;

        for (var i = 0; i < list1.Count; i++)
            if (list1[i].IsAlive() && !ReferenceEquals(list1[i], list2[i]))
                return false;
        return true;
    }

    /// <summary>Whether the value is alive and in the array.</summary>
    public static bool ArrayContains<T>(this T[]? array, T? value) where T : EngineObject? =>
        array is not null && value.IsAlive() && Array.Exists(array, element => ReferenceEquals(element, value));

    /// <summary>Appends an element that isn't there yet; false if it is.</summary>
    public static bool AddExclusive<T>(this IList<T> list, T element) => list.InsertExclusive(list.Count, element);

    public static void AddRangeExclusive<T>(this IList<T> list, IEnumerable<T> elements)
    {
        foreach (var element in elements)
            list.AddExclusive(element);
    }

    /// <summary>Inserts the element at the clamped index; false if the list already contains it.</summary>
    public static bool InsertExclusive<T>(this IList<T> list, int index, T element)
    {
        if (list.Contains(element))
            return false;

        list.Insert(Math.Clamp(index, 0, list.Count), element);
        return true;
    }

    /// <summary>Calls the function for each element until it returns true.</summary>
    public static void ForEach<T>(this IEnumerable<T> sequence, Func<T, bool>? breakFunc)
    {
        if (breakFunc is not null)
            _ = sequence.Any(breakFunc);
    }

    /// <summary>A new array without the element, or the same one when there is no such index.</summary>
    public static T[] RemoveAt<T>(this T[] array, int index) =>
        index < 0 || index >= array.Length ? array : [.. array[..index], .. array[(index + 1)..]];

    /// <summary>The array if it is long enough, or exactly as long; otherwise a new empty one of that length.</summary>
    public static T[] EnsureLength<T>(this T[]? array, int desiredLength, bool ensureAtLeast)
    {
        var fits = array is not null && (ensureAtLeast ? array.Length >= desiredLength : array.Length == desiredLength);
        return fits ? array! : new T[desiredLength];
    }
}
