using System.Runtime.Serialization;
using Modules.Json;

namespace Serialization;

/// <summary>A value of any of the game's types, stored as JSON text together with the type's name. Not used by the game.</summary>
public class JSONSerializedValue
{
    public string json = "";
    public string type = "";

    object? _value;

    public object? Value
    {
        // An instantiated copy of the holder has only the stored text.
        get => _value ??= json == "" ? null : Read();
        set
        {
            ArgumentNullException.ThrowIfNull(value);
            _value = value;
            type = value.GetType().FullName!;
            json = JsonConvert.SerializeObject(value);
        }
    }

    /// <summary>Rewrites the text, since the value may have changed after it was set.</summary>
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
