using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>
/// Copies what a field refers to. Objects of the copied hierarchy give their copy, others and assets are shared,
/// records and collections are duplicated.
/// </summary>
static class ValueCopier
{
    delegate object CopyRecord(object record, CopyContext context);

    static readonly ConcurrentDictionary<Type, CopyRecord> known = new();

    internal static object? Copy(object? value, CopyContext context)
    {
        if (value is null)
            return null;
        if (value is EngineObject living)
            return living.copy ?? living;

        return context.Find(value) ?? known.GetOrAdd(value.GetType(), Choose)(value, context);
    }

    static CopyRecord Choose(Type type)
    {
        if (type.IsArray)
            return CopyArray;
        if (Collection(type) is { } collection)
            return collection;
        if (type.IsValueType || type.Namespace?.StartsWith("System", StringComparison.Ordinal) == true
            || type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) is null)
            return static (value, _) => value;

        var fields = FieldCopier.Of(type);
        return (record, context) =>
        {
            var copy = Activator.CreateInstance(type, nonPublic: true)!;
            context.Add(record, copy);
            fields(record, copy, context);
            return copy;
        };
    }

    static CopyRecord? Collection(Type type)
    {
        if (!type.IsGenericType)
            return null;

        var definition = type.GetGenericTypeDefinition();
        var method = definition == typeof(List<>) ? nameof(CopyList)
            : definition == typeof(Dictionary<,>) ? nameof(CopyDictionary)
            : definition == typeof(HashSet<>) ? nameof(CopySet) : null;
        return method is null ? null : typeof(ValueCopier).GetMethod(method, BindingFlags.Static | BindingFlags.NonPublic)!
            .MakeGenericMethod(type.GetGenericArguments()).CreateDelegate<CopyRecord>();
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
            copy.SetValue(Copy(copy.GetValue(index), context), index);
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
                copy.Add((T)Copy(item, context)!);
        return copy;
    }

    static object CopyDictionary<TKey, TValue>(object value, CopyContext context) where TKey : notnull
    {
        var entries = (Dictionary<TKey, TValue>)value;
        var copy = new Dictionary<TKey, TValue>(entries.Count, entries.Comparer);
        context.Add(value, copy);
        foreach (var (key, entry) in entries)
            copy[(TKey)Copy(key, context)!] = (TValue)Copy(entry, context)!;
        return copy;
    }

    static object CopySet<T>(object value, CopyContext context)
    {
        var set = (HashSet<T>)value;
        var copy = new HashSet<T>(set.Count, set.Comparer);
        context.Add(value, copy);
        foreach (var item in set)
            copy.Add((T)Copy(item, context)!);
        return copy;
    }
}
