using Engine;
using Engine.Platform;

namespace Modules.Assets;

/// <summary>
/// A reference to a packed asset that can be stored: only its identifier is. The asset is found, and loaded from the resources
/// or the streaming files, when it is asked for.
/// </summary>
public class AssetLink : Asset
{
    /// <summary>The asset's identifier in the table of <see cref="GUIDMapper"/>.</summary>
    public string? assetGUID;

    /// <summary>The project path of a link that needs no identifier.</summary>
    [Stored] string? path;

    Asset? target;

    public AssetLink() { }

    public AssetLink(EngineObject? asset) => SetAsset(asset);

    public AssetLink(string path) => this.path = path;

    public string FullPath => field ??= path ?? GUIDMapper.GUIDToAssetPath(assetGUID!);

    public bool IsAssetExists => FullPath != "";

    /// <summary>The file's name without folders and extension.</summary>
    public string Name => field ??= PathUtils.RemovePathExtension(FullPath).Split('/')[^1];

    /// <summary>The path for the resource loader; empty if the asset is not below a resources folder.</summary>
    public string ResourcePath =>
        field ??= PathUtils.RemovePathExtension(PathAfterFolder(FullPath, AssetResource.RESOURCE_FOLDER) ?? "");

    /// <summary>The file's path in the streaming folder; empty if the asset is not there.</summary>
    public string StreamingAssetPath => field ??= IsStreamingAsset ? new AssetStreaming(FullPath).StreamingAssetPath : "";

    public string CachedWWWStreamingAssetPath =>
        field ??= IsStreamingAsset ? new AssetStreaming(FullPath).CachedWWWStreamingAssetPath : "";

    public bool IsResource => ResourcePath != "";

    public bool IsStreamingAsset => PathAfterFolder(FullPath, AssetStreaming.STREAMING_ASSETS_FOLDER) is not null;

    public override bool IsLoaded => target is { IsLoaded: true };

    Asset? Target => target ??= IsResource ? new AssetResource(FullPath) : IsStreamingAsset ? new AssetStreaming(FullPath) : null;

    /// <summary>A link to a resource by the path that it is loaded by: what settings built in code use.</summary>
    public static AssetLink ToResource(string resourcePath) => new($"{AssetResource.RESOURCE_FOLDER}{resourcePath}.asset");

    /// <summary>Only an editing tool knows an asset's identifier, so in the game this records nothing.</summary>
    public virtual void SetAsset(EngineObject? asset) { }

    public override void Load() => Target?.Load();

    public override void LoadAsync(Action? callback)
    {
        if (Target is not null)
            Target.LoadAsync(callback);
        else
            callback?.Invoke();
    }

    public override void Unload() => target?.Unload();

    public EngineObject? GetAsset() => (Target as AssetResource)?.GetAsset();

    public void GetAssetAsync(Action<EngineObject?> callback) => WhenLoaded(() => callback(IsLoaded ? GetAsset() : null));

    /// <summary>A copy of a template. Shared assets, such as sprites, are returned as they are.</summary>
    public EngineObject? GetInstance() => (Target as AssetResource)?.GetInstance();

    public void GetInstanceAsync(Action<EngineObject?> callback) => WhenLoaded(() => callback(IsLoaded ? GetInstance() : null));

    /// <summary>The finished request with a streaming file's content, or null.</summary>
    public WebRequest? GetWWW() => (Target as AssetStreaming)?.GetWWW();

    public void GetWWWAsync(Action<WebRequest?> callback) => WhenLoaded(() => callback(IsLoaded ? GetWWW() : null));
}
