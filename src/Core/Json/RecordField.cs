using System.Collections.Concurrent;
using System.Reflection;
using Engine;

namespace Modules.Json;

/// <summary>A public field of a record under the name that it has in the text.</summary>
sealed record RecordField(string Name, FieldInfo Field)
{
    static readonly ConcurrentDictionary<Type, RecordField[]> known = new();

    /// <summary>A type's own fields in the order of their declaration, then those of each base.</summary>
    public static RecordField[] Of(Type type) => known.GetOrAdd(type, Find);

    static RecordField[] Find(Type type)
    {
        // The stored format has {} for integer vectors.
        if (type == typeof(Vector2Int))
            return [];

        var own = type.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .OrderBy(field => field.MetadataToken)
            .Select(field => new RecordField(NameOf(field), field));
        return type.BaseType is null ? [.. own] : [.. own, .. Of(type.BaseType)];
    }

    /// <summary>Vectors have the members x, y, z and w in the text, however their type spells them.</summary>
    static string NameOf(FieldInfo field) =>
        field.DeclaringType!.Namespace == "System.Numerics" ? field.Name.ToLowerInvariant() : field.Name;
}
