using Engine;
using Modules.Async;
using Modules.SceneObjects;

namespace Modules.Assets;

/// <summary>An asset of the built-in resources, by its project path or by the path that it is loaded by.</summary>
public sealed class AssetResource(string? path) : Asset
{
    public const string RESOURCE_FOLDER = "Resources/";

    EngineObject? loadedAsset;

    public string FullPath => path ?? "";

    public string Name => Path.GetFileNameWithoutExtension(FullPath);

    /// <summary>The path for the resource loader. A path without a resources folder is used unchanged.</summary>
    public string ResourcePath =>
        PathAfterFolder(FullPath, RESOURCE_FOLDER) is { } relative ? PathUtils.RemovePathExtension(relative) : FullPath;

    public override bool IsLoaded => loadedAsset.IsAlive();

    public override void Load()
    {
        if (!IsLoaded)
            loadedAsset = Resources.Load<EngineObject>(ResourcePath);
    }

    public override void LoadAsync(Action? callback)
    {
        if (IsLoaded)
            return;

        var load = Resources.LoadInBackground<EngineObject>(ResourcePath);
        AsyncOperationExtension.StartRoutine(load, () =>
        {
            loadedAsset = load.Asset;
            callback?.Invoke();
        });
    }

    /// <summary>Drops the reference. The engine keeps the asset for its other users.</summary>
    public override void Unload() => loadedAsset = null;

    public EngineObject? GetAsset()
    {
        Load();
        return loadedAsset;
    }

    public void GetAssetAsync(Action<EngineObject?> callback) => WhenLoaded(() => callback(loadedAsset));

    /// <summary>A copy of a template. Shared assets, such as sprites, are returned as they are.</summary>
    public EngineObject? GetInstance() => GetAsset()?.CopyOrShare();

    public void GetInstanceAsync(Action<EngineObject?> callback) => WhenLoaded(() => callback(loadedAsset?.CopyOrShare()));
}
