using System.Reflection;
using Modules.Json;
using Modules.Logging;

namespace Serialization;

/// <summary>Finds out which marked fields of an object differ from those of another.</summary>
public static class SerializeUtility
{
    internal const BindingFlags AllFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>The field of that name in the class or the nearest of its bases.</summary>
    public static FieldInfo? GetDeepField(Type type, string name, BindingFlags flags) =>
        WithBases(type).Select(level => level.GetField(name, flags)).FirstOrDefault(field => field is not null);

    /// <summary>All fields of the class and its bases that are stored, each once.</summary>
    public static List<FieldInfo> GetDeepFields(Type type, BindingFlags flags) =>
        [.. WithBases(type).SelectMany(level => level.GetFields(flags | BindingFlags.DeclaredOnly))
            .Where(field => !field.IsDefined(typeof(NonSerializedAttribute)))];

    /// <summary>The values of all fields that carry the attribute.</summary>
    public static Dictionary<string, object?> FindFields(object target, Type? attributeType) => attributeType is null ? [] :
        GetDeepFields(target.GetType(), AllFields).Where(field => field.IsDefined(attributeType, inherit: true))
            .DistinctBy(field => field.Name).ToDictionary(field => field.Name, field => field.GetValue(target));

    public static List<SerializedField> DiffFields(object original, object instance, Type attributeType)
    {
        var before = FindFields(original, attributeType);
        var changed = new List<SerializedField>();
        foreach (var (name, value) in FindFields(instance, attributeType))
        {
            var json = Json.Serialize(value);
            if (!before.TryGetValue(name, out var old) || Json.Serialize(old) == json)
                continue;

            changed.Add(new SerializedField { field = name, jsonValue = json });
            CustomDebug.Log($"{name} : {value}");
        }

        return changed;
    }

    static IEnumerable<Type> WithBases(Type type)
    {
        for (var level = type; level is not null; level = level.BaseType)
            yield return level;
    }
}
