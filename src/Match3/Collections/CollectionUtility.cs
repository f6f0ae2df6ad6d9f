namespace Modules.Match3;

/// <summary>Comparison of sequences, item by item; two missing ones are equal.</summary>
public static class CollectionUtility
{
    public static bool AreCollectionsEqualByIEquatable<T>(IEnumerable<T>? c1, IEnumerable<T>? c2) where T : IEquatable<T> =>
        EqualityCompareSequence(c1, c2, (t1, t2) => t1.Equals(t2));

    public static bool AreCollectionsEqualStruct<T>(IEnumerable<T>? c1, IEnumerable<T>? c2) where T : struct =>
        EqualityCompareSequence(c1, c2, EqualityComparer<T>.Default.Equals);

    public static bool DoesContainEquatableItem<T>(IEnumerable<T> collection, T specimen) where T : IEquatable<T> =>
        collection.Any(item => item.Equals(specimen));

    static bool EqualityCompareSequence<T>(IEnumerable<T>? c1, IEnumerable<T>? c2, Func<T, T, bool> areEqual)
    {
        if (ReferenceEquals(c1, c2))
            return true;
        if (c1 is null || c2 is null || c1 is IReadOnlyList<T> list1 && c2 is IReadOnlyList<T> list2 && list1.Count != list2.Count)
            return false;

        using var items2 = c2.GetEnumerator();
        foreach (var item1 in c1)
            if (!items2.MoveNext() || !areEqual(item1, items2.Current))
                return false;
        return !items2.MoveNext();
    }
}
