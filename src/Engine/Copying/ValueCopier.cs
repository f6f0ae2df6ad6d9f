using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>
/// Copies what a field refers to. Objects inside the copied hierarchy map to their copies, other objects and assets are shared, and
/// records and collections are duplicated.
/// </summary>
static class ValueCopier
{
    internal delegate object CopyValue(object value, CopyContext context);

    const BindingFlags Instance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly ConcurrentDictionary<Type, CopyValue> known = new();

    static readonly Func<object, object> clone =
        typeof(object).GetMethod(nameof(MemberwiseClone), Instance)!.CreateDelegate<Func<object, object>>();

    /// <summary>Copies the value of a field, which is named if the value cannot be copied.</summary>
    internal static object? CopyField(object? value, CopyContext context, FieldInfo field)
    {
        var outer = context.Field;
        context.Field = field;
        var copy = Copy(value, context);
        context.Field = outer;
        return copy;
    }

    internal static object? Copy(object? value, CopyContext context)
    {
        if (value is null)
            return null;
        if (value is EngineObject living)
            return living.copy ?? living;

        return context.Find(value) ?? known.GetOrAdd(value.GetType(), Choose)(value, context);
    }

    /// <summary>A copy of an asset with all its fields, stored or not.</summary>
    internal static object CopyAllFields(Asset asset, CopyContext context) => CloneOf(asset.GetType())(asset, context);

    static CopyValue Choose(Type type)
    {
        if (FieldCopier.IsPlain(type) || FieldCopier.IsDelegate(type))
            return Share;
        if (CollectionCopier.For(type) is { } collection)
            return collection;
        if (type.IsValueType)
            return CloneOf(type);
        if (type.Namespace?.StartsWith("System", StringComparison.Ordinal) == true)
            return IsMutableCollection(type) ? Refuse : Share;

        return type.GetConstructor(Instance, []) is null ? CloneOf(type) : StoredFieldsOf(type);
    }

    static object Share(object value, CopyContext context) => value;

    static object Refuse(object value, CopyContext context) => throw new NotSupportedException(
        $"Cannot copy the {value.GetType().Name} in {context.Field?.DeclaringType?.Name}.{context.Field?.Name}; "
        + "use an array, list, set, dictionary, queue, stack or linked list.");

    static bool IsMutableCollection(Type type) =>
        type.IsAssignableTo(typeof(IEnumerable)) && type.Namespace is not ("System.Collections.Immutable" or "System.Collections.Frozen");

    /// <summary>A new instance with the stored fields copied; the others stay as the constructor leaves them.</summary>
    static CopyValue StoredFieldsOf(Type type)
    {
        var fields = FieldCopier.Of(type);
        return (record, context) =>
        {
            var copy = Activator.CreateInstance(type, nonPublic: true)!;
            context.Add(record, copy);
            fields(record, copy, context);
            return copy;
        };
    }

    /// <summary>Structs, and classes that only a constructor with arguments makes, have no defaults: all their fields are copied.</summary>
    static CopyValue CloneOf(Type type)
    {
        var fields = AllFields(type).Where(field => !FieldCopier.IsPlain(field.FieldType)).ToArray();
        return (record, context) =>
        {
            var copy = (record as EngineObject)?.CloneWithNewId() ?? clone(record);
            context.Add(record, copy);
            foreach (var field in fields)
            {
                var isSubscription = FieldCopier.IsDelegate(field.FieldType) && !field.IsInitOnly;
                field.SetValue(copy, isSubscription ? null : CopyField(field.GetValue(record), context, field));
            }

            return copy;
        };
    }

    static IEnumerable<FieldInfo> AllFields(Type? type) =>
        type is null ? [] : AllFields(type.BaseType).Concat(type.GetFields(Instance | BindingFlags.DeclaredOnly));
}
