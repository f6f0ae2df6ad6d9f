using Newtonsoft.Json;

namespace Engine.Storage;

/// <summary>Stored records as JSON text.</summary>
public static class StoredText
{
    public static string Write<T>(T value, bool indented = false)
    {
        using var text = new StringWriter { NewLine = "\n" };
        using var writer = new JsonTextWriter(text) { Formatting = indented ? Formatting.Indented : Formatting.None };
        StoredContract.SerializerFor(typeof(T)).Serialize(writer, value, typeof(T));
        return text.ToString();
    }

    /// <summary>Members missing in the text keep the constructor's values, unknown ones are ignored.</summary>
    /// <exception cref="InvalidDataException">The text does not hold such a record.</exception>
    public static T Read<T>(string text)
    {
        using var reader = new JsonTextReader(new StringReader(text));
        return Read<T>(reader);
    }

    /// <summary>For tools that check a file: a member that the record lacks is most likely misspelt.</summary>
    /// <exception cref="InvalidDataException">The text does not hold such a record, or has an unknown member.</exception>
    public static T ReadStrictly<T>(string text)
    {
        using var reader = new JsonTextReader(new StringReader(text));
        return Read<T>(reader, MissingMemberHandling.Error);
    }

    internal static T Read<T>(JsonReader reader, MissingMemberHandling unknownMembers = MissingMemberHandling.Ignore)
    {
        try
        {
            var serializer = StoredContract.SerializerFor(typeof(T));
            serializer.MissingMemberHandling = unknownMembers;
            return (T?)serializer.Deserialize(reader, typeof(T))
                ?? throw new InvalidDataException($"The JSON text holds no {typeof(T).Name}.");
        }
        catch (Exception fault) when (fault is not InvalidDataException)
        {
            throw new InvalidDataException(fault.Message, fault);
        }
    }
}
