using System.Runtime.Serialization;
using Modules.Json;

namespace Serialization;

/// <summary>A value of any of the game's types, stored as JSON text together with the type's name.</summary>
public class JSONSerializedValue
{
    public string json = "";
    public string type = "";

    object? _value;

    public object? Value
    {
        // A copy of the holder brings only the stored text along.
        get => _value ??= json == "" ? null : Read();
        set
        {
            ArgumentNullException.ThrowIfNull(value);
            _value = value;
            type = value.GetType().FullName!;
            json = JsonConvert.SerializeObject(value);
        }
    }

    /// <summary>What has changed in the value since it was set is stored, too.</summary>
    [OnSerializing]
    void OnBeforeSerialize(StreamingContext context)
    {
        if (_value is not null)
            json = JsonConvert.SerializeObject(_value);
    }

    [OnDeserialized]
    void OnAfterDeserialize(StreamingContext context)
    {
        if (json != "")
            Value = Read();
    }

    object? Read() => JsonConvert.DeserializeObject(json, StorableTypes.Find(type));
}
