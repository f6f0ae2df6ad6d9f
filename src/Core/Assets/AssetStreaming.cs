/*
 * Reads a packed file through a web request and keeps the finished request as its loaded state.
 * Load blocks while LoadAsync waits in a routine, but both end in Take, which keeps a good request
 * and logs and disposes a failed one. GetWWW loads on demand.
 */
using Engine.Platform;
using Modules.Async;
using Modules.Logging;

namespace Modules.Assets;

/// <summary>A packed file that is read by its path through a web request.</summary>
public sealed class AssetStreaming(string? path) : Asset
{
    public const string STREAMING_ASSETS_FOLDER = "StreamingAssets/";

    WebRequest? loadedWWW;

    public string FullPath => path ?? "";

    public string Name => Path.GetFileNameWithoutExtension(FullPath);

    /// <summary>The file's path in the streaming folder. A path without that folder is used unchanged.</summary>
    public string StreamingAssetPath =>
        PathAfterFolder(FullPath, STREAMING_ASSETS_FOLDER) is { } relative ? PathUtils.GetStreamingAssetsFile(relative) : FullPath;

    public string CachedWWWStreamingAssetPath =>
        StreamingAssetPath is { Length: > 0 } file ? PathUtils.AppendWwwJarPrefix(PathUtils.AppendWwwFilePrefix(file)) : "";

    public override bool IsLoaded => loadedWWW is not null;

    public override void Load()
    {
        if (IsLoaded)
            return;

        var request = new WebRequest(CachedWWWStreamingAssetPath);
        request.SendAndWait();
        Take(request);
    }

    public override void LoadAsync(Action? callback)
    {
        if (IsLoaded)
            return;

        var request = new WebRequest(CachedWWWStreamingAssetPath);
        request.Send();
        AsyncOperationExtension.StartRoutine(request, () =>
        {
            // Take runs first so that the callback already sees the new state; it is called after
            // a failure too.
            Take(request);
            callback?.Invoke();
        });
    }

    public override void Unload()
    {
        // GetWWW hands out this same object, so callers must finish with it before unloading.
        loadedWWW?.Dispose();
        loadedWWW = null;
    }

    /// <summary>The finished request with the file's content, or null.</summary>
    public WebRequest? GetWWW()
    {
        Load();
        return loadedWWW;
    }

    public void GetWWWAsync(Action<WebRequest?> callback) => WhenLoaded(() => callback(loadedWWW));

    void Take(WebRequest request)
    {
        // Stored before the error check because Unload disposes only what the field holds.
        loadedWWW = request;
        if (request.Error is null)
            return;

        CustomDebug.LogError($"AssetLink Error WWW :: {request.Error}");
        Unload();
    }
}
