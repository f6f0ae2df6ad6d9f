namespace Modules.Json;

/// <summary>Converts values of one type to and from a dictionary.</summary>
public abstract class JSONCustomConverter
{
    public abstract bool IsCanBeDeserialized(string typeName);

    public abstract bool IsCanBeDeserialized(Type type);

    /// <summary>The object to serialize instead of the value.</summary>
    public abstract object Serialize(object value);

    /// <summary>The value from a dictionary of text to loosely typed values; a missing member is an error.</summary>
    public abstract object Deserialize(object value);
}
