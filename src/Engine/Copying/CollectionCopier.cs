using System.Reflection;

namespace Engine;

/// <summary>Duplicates arrays and the standard collections, with a copy of each item.</summary>
static class CollectionCopier
{
    static readonly IReadOnlyDictionary<Type, string> methods = new Dictionary<Type, string>
    {
        [typeof(List<>)] = nameof(CopyList),
        [typeof(Dictionary<,>)] = nameof(CopyDictionary),
        [typeof(HashSet<>)] = nameof(CopySet),
        [typeof(Queue<>)] = nameof(CopyQueue),
        [typeof(Stack<>)] = nameof(CopyStack),
        [typeof(LinkedList<>)] = nameof(CopyLinkedList),
    };

    /// <summary>The copier of a collection type, or null for any other type.</summary>
    internal static ValueCopier.CopyValue? For(Type type)
    {
        if (type.IsArray)
            return CopyArray;
        if (!type.IsGenericType || !methods.TryGetValue(type.GetGenericTypeDefinition(), out var method))
            return null;

        return typeof(CollectionCopier).GetMethod(method, BindingFlags.Static | BindingFlags.NonPublic)!
            .MakeGenericMethod(type.GetGenericArguments()).CreateDelegate<ValueCopier.CopyValue>();
    }

    static object CopyArray(object value, CopyContext context)
    {
        var copy = (Array)((Array)value).Clone();
        context.Add(value, copy);
        if (FieldCopier.IsPlain(value.GetType().GetElementType()!))
            return copy;

        var index = new int[copy.Rank];
        for (var i = 0L; i < copy.LongLength; i++)
        {
            copy.SetValue(ValueCopier.Copy(copy.GetValue(index), context), index);
            for (var d = copy.Rank - 1; d >= 0 && ++index[d] == copy.GetLength(d); d--)
                index[d] = 0;
        }

        return copy;
    }

    static object CopyList<T>(object value, CopyContext context)
    {
        var list = (List<T>)value;
        var copy = new List<T>(list.Count);
        context.Add(value, copy);
        if (FieldCopier.IsPlain(typeof(T)))
            copy.AddRange(list);
        else
            foreach (var item in list)
                copy.Add(CopyItem(item, context));
        return copy;
    }

    static object CopyDictionary<TKey, TValue>(object value, CopyContext context) where TKey : notnull
    {
        var entries = (Dictionary<TKey, TValue>)value;
        var copy = new Dictionary<TKey, TValue>(entries.Count, entries.Comparer);
        context.Add(value, copy);
        foreach (var (key, entry) in entries)
            copy[CopyItem(key, context)] = CopyItem(entry, context);
        return copy;
    }

    static object CopySet<T>(object value, CopyContext context) =>
        Fill<HashSet<T>, T>(value, new(((HashSet<T>)value).Comparer), context, static (set, item) => set.Add(item));

    static object CopyQueue<T>(object value, CopyContext context) =>
        Fill<Queue<T>, T>(value, new(), context, static (queue, item) => queue.Enqueue(item));

    static object CopyLinkedList<T>(object value, CopyContext context) =>
        Fill<LinkedList<T>, T>(value, new(), context, static (list, item) => list.AddLast(item));

    static object CopyStack<T>(object value, CopyContext context)
    {
        var copy = new Stack<T>();
        context.Add(value, copy);
        foreach (var item in ((Stack<T>)value).Reverse())
            copy.Push(CopyItem(item, context));
        return copy;
    }

    static TCollection Fill<TCollection, T>(object source, TCollection copy, CopyContext context, Action<TCollection, T> add)
        where TCollection : IEnumerable<T>
    {
        context.Add(source, copy);
        foreach (var item in (TCollection)source)
            add(copy, CopyItem(item, context));
        return copy;
    }

    static T CopyItem<T>(T item, CopyContext context) => (T)ValueCopier.Copy(item, context)!;
}
