using Modules.Json;

namespace Quenlith.Services;

/// <summary>Reads the JSON answers of the platform's services. Text that is empty, cut off or of another shape gives null.</summary>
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
