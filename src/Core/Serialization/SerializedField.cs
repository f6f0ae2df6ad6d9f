using Modules.Json;

namespace Serialization;

/// <summary>The value of one field, to be written into another object of the same class.</summary>
public class SerializedField
{
    public string field = "";
    public string jsonValue = "";

    /// <summary>Leaves the field as it is when the value doesn't fit.</summary>
    public void ApplyValue(object? target)
    {
        if (target is null || SerializeUtility.GetDeepField(target.GetType(), field, SerializeUtility.AllFields) is not { } found)
            return;

        var value = Json.Deserialize(jsonValue, found.FieldType);
        if (found.FieldType.IsInstanceOfType(value))
            found.SetValue(target, value);
    }
}
