using Modules.Json;

namespace Quenlith.Services;

/// <summary>
/// Parses the JSON responses of the platform's services. Returns null for text that is empty, truncated or of another shape.
/// </summary>
public static class NativeJson
{
    public static T? ReadObject<T>(string? json) where T : class => Read<T>(json, '{');

    public static List<T>? ReadList<T>(string? json) where T : class => Read<List<T?>>(json, '[')?.OfType<T>().ToList();

    static T? Read<T>(string? json, char opening) where T : class
    {
        if (!json.AsSpan().TrimStart().StartsWith(opening))
            return null;

        try
        {
            return JsonConvert.DeserializeObject(json, typeof(T)) as T;
        }
        catch (Exception exception) when (exception is FormatException or InvalidCastException or ArgumentException or KeyNotFoundException
            or MissingMethodException or InsufficientExecutionStackException)
        {
            return null;
        }
    }
}
