using System.Collections.Concurrent;
using Newtonsoft.Json.Serialization;

namespace Engine.Storage;

/// <summary>The allow-list of record types that a file may name, collected from the fields of its root type.</summary>
sealed class KnownRecords : ISerializationBinder
{
    static readonly ConcurrentDictionary<Type, KnownRecords> byRoot = new();

    readonly Dictionary<(string? module, string name), Type> types = [];
    readonly Dictionary<Type, string> modules = [];

    KnownRecords(Type root) => Visit(root, []);

    public static KnownRecords Of(Type root) => byRoot.GetOrAdd(root, type => new KnownRecords(type));

    public Type BindToType(string? assemblyName, string typeName) =>
        types.TryGetValue((assemblyName, typeName), out var type)
            ? type
            : throw new InvalidDataException($"\"{typeName}, {assemblyName}\" is not a record type that is allowed for this member.");

    public void BindToName(Type serializedType, out string? assemblyName, out string? typeName)
    {
        if (!modules.TryGetValue(serializedType, out assemblyName))
            throw new InvalidOperationException($"Cannot store a {serializedType}; list it in the [StoredKinds] of its base class.");
        typeName = serializedType.FullName;
    }

    void Visit(Type type, HashSet<Type> visited)
    {
        if (!visited.Add(type) || type.IsPrimitive || type.IsEnum || type == typeof(string))
            return;

        if (type.GetElementType() is { } element)
            Visit(element, visited);
        foreach (var argument in type.GetGenericArguments())
            Visit(argument, visited);
        foreach (var field in StoredFields.Of(type))
            Visit(field.FieldType, visited);

        if (Attribute.GetCustomAttribute(type, typeof(StoredKindsAttribute), inherit: false) is not StoredKindsAttribute known)
            return;
        foreach (var kind in known.Kinds)
        {
            types[(known.Module, kind.FullName!)] = kind;
            modules[kind] = known.Module;
            Visit(kind, visited);
        }
    }
}
