using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Storage;

/// <summary>
/// The stored fields of a type: public ones and private ones marked <see cref="StoredAttribute"/>, base class first,
/// in the order of declaration. Read-only fields are not stored.
/// </summary>
public static class StoredFields
{
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, FieldInfo[]> known = new();

    public static IReadOnlyList<FieldInfo> Of(Type type) => known.GetOrAdd(type, Find);

    static FieldInfo[] Find(Type type)
    {
        var inherited = type.BaseType is null ? [] : Of(type.BaseType);
        var own = type.GetFields(Declared).Where(IsStored).OrderBy(field => field.MetadataToken);
        return [.. inherited, .. own];
    }

    static bool IsStored(FieldInfo field) => !field.IsInitOnly && (field.IsPublic || field.IsDefined(typeof(StoredAttribute)));
}
