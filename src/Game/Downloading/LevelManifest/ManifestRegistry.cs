using Engine;

namespace Quenlith.Downloading.LevelManifest;

/// <summary>Which manifest each version of the game is to read.</summary>
public sealed class ManifestRegistry
{
    [Stored] ManifestItem[] manifestItems = [];

    public IReadOnlyList<ManifestItem> ManifestItems => manifestItems;

    /// <summary>The first item that agrees in every part that the client's version has; null without one.</summary>
    public string? FindManifestUrl(Version clientVersion) => Array.Find(manifestItems, item =>
        item.Version.Major == clientVersion.Major
        && item.Version.Minor == clientVersion.Minor
        && (clientVersion.Build < 0 || item.Version.Build == clientVersion.Build)
        && (clientVersion.Revision < 0 || item.Version.Revision == clientVersion.Revision))?.ManifestUrl;

    /// <summary>For publishing: replaces the item of the same version, or else appends the item.</summary>
    public void MergeWithNew(ManifestItem item)
    {
        var index = Array.FindIndex(manifestItems, known => known.Version == item.Version);
        if (index >= 0)
            manifestItems[index] = item;
        else
            manifestItems = [.. manifestItems, item];
    }
}
