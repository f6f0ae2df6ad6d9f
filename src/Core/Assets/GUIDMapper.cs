using System.Diagnostics;
using System.Globalization;
using Engine;
using Engine.Platform;
using Modules.Json;
using Modules.Logging;

namespace Modules.Assets;

/// <summary>Finds the project path of an asset by its identifier, in the table that is packed with the game.</summary>
public static class GUIDMapper
{
    sealed class State
    {
        internal Dictionary<string, string> guidMap = [];
        internal bool isParse;
    }

    const string FileName = "guids";

    static readonly Static<State> state = new(() => new State());

    /// <summary>Loads the table ahead of its first use.</summary>
    public static void RuntimeInitialize() => Parse();

    /// <summary>Loads the table, once; a missing one is logged and leaves every link empty.</summary>
    public static void Parse()
    {
        if (state.Value.isParse)
            return;

        state.Value.isParse = true;
        var watch = Stopwatch.StartNew();
        var path = PathUtils.GetStreamingAssetsFile(FileName);
        if (Read(path) is not { } text)
        {
            CustomDebug.LogError($"GUIDMapper.Error can't find file : {path}");
            return;
        }

        state.Value.guidMap = JsonConvert.DeserializeObject<Dictionary<string, string>>(text) ?? [];
        var milliseconds = watch.Elapsed.TotalMilliseconds.ToString("f10", CultureInfo.InvariantCulture);
        CustomDebug.Log($"GUIDMapper.Parse by : {milliseconds} milliseconds for {state.Value.guidMap.Count}");
    }

    /// <summary>The asset's project path, or the empty string for an unknown identifier.</summary>
    public static string GUIDToAssetPath(string guid)
    {
        Parse();
        if (state.Value.guidMap.TryGetValue(guid, out var path))
            return path;

        CustomDebug.Log($"GUIDMapper.Log can't find path for Guid : {guid}");
        return "";
    }

    static string? Read(string path)
    {
        if (!path.Contains(PathUtils.WWW_FILE_PREFIX, StringComparison.Ordinal))
            return File.Exists(path) ? File.ReadAllText(path) : null;

        using var request = new WebRequest(path);
        request.SendAndWait();
        return request.Error is null ? request.Text : null;
    }
}
