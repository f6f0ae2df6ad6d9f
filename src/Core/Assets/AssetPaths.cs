/*
 * Maps string keys to stored asset links, with a separate dictionary for each supported kind of
 * asset. InfoByType reads and AddInfoByType writes, and both choose the dictionary through
 * GetInfoByType, so a new kind needs a field and a case there.
 */
using Engine;
using Modules.Assets;
using Modules.Logging;
using Modules.Singletons;

namespace Quenlith.Asset;

/// <summary>The game's named assets.</summary>
public class AssetPaths : ScriptableSingleton<AssetPaths>
{
    public Dictionary<string, AssetLinkWrapper> audioInfo = [];
    public Dictionary<string, AssetLinkWrapper> effectsInfo = [];
    public Dictionary<string, AssetLinkWrapper> characterInfo = [];

    public Dictionary<string, AssetLinkWrapper>? GetInfoByType(AssetType assetType)
    {
        // None and undefined values match no case, so they reach the error below and give null,
        // which callers must handle.
        switch (assetType)
        {
            case AssetType.Audio: return audioInfo;
            case AssetType.Effect: return effectsInfo;
            case AssetType.Character: return characterInfo;
        }

        CustomDebug.LogError($"Type \"{assetType}\" not processed in switch!");
        return null;
    }

    /// <summary>The resource path of the asset. An unknown key logs an error and gives the empty string.</summary>
    public string InfoByType(AssetType assetType, string key)
    {
        // An unsupported type logs twice, in GetInfoByType and here; a dictionary without entries
        // takes the missing-key branch instead.
        if (GetInfoByType(assetType) is not { } info)
            CustomDebug.LogError($"Dictionary of type \"{assetType}\" is empty!");
        else if (info.TryGetValue(key, out var entry))
            return entry.link.ResourcePath;
        else
            CustomDebug.LogError($"Value with key \"{key}\" no found in dictionary of type \"{assetType}\"!");
        return "";
    }

    public void AddInfoByType(AssetType assetType, string key, EngineObject asset)
    {
        // The indexer replaces an entry with the same key, where Add would throw.
        if (GetInfoByType(assetType) is { } info)
            info[key] = new AssetLinkWrapper(asset);
    }
}
