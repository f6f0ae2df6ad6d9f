using System.Globalization;
using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Desktop.Services;

/// <summary>The values that a server would set, read from a packed file over the game's defaults. Unknown keys give 0, false or "".</summary>
sealed class RemoteValues
{
    const string ResourcePath = "platform/remoteValues";

    readonly Dictionary<string, string> values = [];

    /// <summary>False when the file can't be read: then only the defaults hold. Objects and arrays in it become JSON texts.</summary>
    internal bool Fetch(IEnumerable<(string Key, string Value)> defaults)
    {
        foreach (var (key, value) in defaults)
            values[key] = value;

        try
        {
            foreach (var (key, value) in JObject.Parse(Resources.Find<TextAsset>(ResourcePath)?.Text ?? ""))
                values[key] = value!.Type == JTokenType.String ? (string)value! : value.ToString(Formatting.None);
            return true;
        }
        catch (JsonException exception)
        {
            Log.Warning($"Cannot read the remote values in '{ResourcePath}': {exception.Message}");
            return false;
        }
    }

    internal string GetString(string key) => values.GetValueOrDefault(key, "");

    internal T Get<T>(string key) where T : struct, IParsable<T> =>
        T.TryParse(GetString(key), CultureInfo.InvariantCulture, out var value) ? value : default;
}
