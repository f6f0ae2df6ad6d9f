using System.Globalization;
using Engine.Platform;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Desktop.Services;

/// <summary>The file that all services which count events write to: one JSON object a line, the oldest dropped beyond a size.</summary>
sealed class EventLog(long maxBytes = 512 * 1024)
{
    internal const string FileName = "events.log";

    readonly UserFile file = new(FileName);

    /// <summary>The keys and values in which the bridge passes a dictionary, as one object.</summary>
    internal static JObject ToObject(object? keys, object? values) =>
        new((keys as string[] ?? []).Zip(values as string[] ?? [], (key, value) => new JProperty(key, value)));

    internal void Write(string service, string name, JToken? values = null)
    {
        var entry = new JObject
        {
            ["time"] = Clock.UtcNow.ToString("yyyy-MM-dd'T'HH:mm:ss'Z'", CultureInfo.InvariantCulture),
            ["service"] = service,
            ["event"] = name,
        };
        if (values is not null)
            entry["values"] = values;
        lock (file)
            file.AppendLine(entry.ToString(Formatting.None), maxBytes);
    }
}
