using System.Reflection;
using Engine;

namespace Stage.Bot;

/// <summary>Detects tweens, delayed calls and handlers that still reference a destroyed object or an unloaded scene.</summary>
static class DeadReferences
{
    /// <summary>Deep enough to get from a sequence through its steps and a closure to what the closure holds.</summary>
    const int MaxDepth = 7;

    static readonly Dictionary<Type, FieldInfo[]> fieldsByType = [];

    /// <summary>Follows fields, closures and arrays, but not into live components and assets, which may cache what they like.</summary>
    internal static bool AreHeldBy(object root) => AreHeldBy(root, MaxDepth, new HashSet<object>(ReferenceEqualityComparer.Instance));

    /// <summary>The instance fields that can hold a reference, those of base classes too.</summary>
    internal static FieldInfo[] FieldsOf(Type type)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

        if (!fieldsByType.TryGetValue(type, out var fields))
            fieldsByType[type] = fields =
            [
                .. type.GetFields(Own).Where(field => field.FieldType is { IsPrimitive: false, IsEnum: false, IsPointer: false }),
                .. type.BaseType is { } baseType ? FieldsOf(baseType) : [],
            ];
        return fields;
    }

    static bool AreHeldBy(object? holder, int depth, HashSet<object> seen) => holder switch
    {
        null or string or MemberInfo => false,
        EngineObject => !holder.IsAlive(),
        Scene scene => !scene.IsLoaded,
        _ => depth > 0 && seen.Add(holder) && PartsOf(holder).Any(part => AreHeldBy(part, depth - 1, seen)),
    };

    static IEnumerable<object?> PartsOf(object holder) => holder switch
    {
        Delegate handlers => handlers.GetInvocationList().Select(handler => handler.Target),
        Array array => array.GetType().GetElementType()!.IsPrimitive ? [] : array.Cast<object?>(),
        _ => FieldsOf(holder.GetType()).Select(field => field.GetValue(holder)),
    };
}
