namespace Modules.Json;

/// <summary>The calls of <see cref="Json"/> under the names that users of other JSON libraries know.</summary>
public static class JsonConvert
{
    public static string SerializeObject(object? value) => Json.Serialize(value);

    public static object? DeserializeObject(string? text, Type type) => Json.Deserialize(text, type);

    public static T? DeserializeObject<T>(string? text) => Json.Deserialize<T>(text);
}
