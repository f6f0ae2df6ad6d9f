using System.Collections;
using System.Reflection;

namespace Engine.Storage;

/// <summary>Validates that a deserialized record has no null in a non-nullable member.</summary>
public static class StoredNulls
{
    /// <summary>Throws an <see cref="InvalidDataException"/> that names the first such member. Items of collections are never null.</summary>
    public static T Refuse<T>(T record) where T : class
    {
        Check(record, typeof(T).Name, new NullabilityInfoContext());
        return record;
    }

    static void Check(object? value, string path, NullabilityInfoContext nullability)
    {
        switch (value)
        {
            case null:
                throw new InvalidDataException($"{path} is null.");
            case IConvertible or byte[]:
                break;
            case IDictionary entries:
                foreach (DictionaryEntry entry in entries)
                    Check(entry.Value, $"{path}[{entry.Key}]", nullability);
                break;
            case IEnumerable items:
                foreach (var item in items)
                    Check(item, $"{path}[]", nullability);
                break;
            default:
                CheckFields(value, path, nullability);
                break;
        }
    }

    static void CheckFields(object record, string path, NullabilityInfoContext nullability)
    {
        foreach (var field in StoredFields.Of(record.GetType()))
            if (field.GetValue(record) is var value && (value is not null || nullability.Create(field).ReadState == NullabilityState.NotNull))
                Check(value, $"{path}.{field.Name}", nullability);
    }
}
