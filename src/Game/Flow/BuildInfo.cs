/*
 * Loads the build description on first use and keeps the resulting dictionary in a static holder,
 * from which later lookups by key are answered without reading the file again.
 */
using Engine;
using Engine.Platform;
using Modules.Assets;
using Modules.Json;

namespace Quenlith;

/// <summary>Reads the build description file.</summary>
public static class BuildInfo
{
    public const string BuildNumberKey = "BuildNumber";
    const string BuildInfoFilePath = "Resources/build_info.json";

    static readonly Static<Dictionary<string, string>?> buildInfoDictionary = new(() => null);

    public static Dictionary<string, string> BuildInfoDictionary => buildInfoDictionary.Value ??= Read();

    /// <summary>The value, or the empty string for an unknown key.</summary>
    public static string GetInfoByKey(string key) => BuildInfoDictionary.GetValueOrDefault(key, "");

    static Dictionary<string, string> Read()
    {
        var file = PathUtils.AppendPathComponent(Application.ContentFolder, BuildInfoFilePath);
        // A missing file, or one whose JSON is just null, gives an empty dictionary, so
        // GetInfoByKey then returns the empty string.
        return File.Exists(file) ? JsonConvert.DeserializeObject<Dictionary<string, string>>(File.ReadAllText(file)) ?? [] : [];
    }
}
