namespace Modules.Json;

/// <summary>Writes values of one type as a dictionary and makes them from it again.</summary>
public abstract class JSONCustomConverter
{
    public abstract bool IsCanBeDeserialized(string typeName);

    public abstract bool IsCanBeDeserialized(Type type);

    /// <summary>What is written in place of the value.</summary>
    public abstract object Serialize(object value);

    /// <summary>The value from a dictionary of text to loosely typed values; a missing member is an error.</summary>
    public abstract object Deserialize(object value);
}
