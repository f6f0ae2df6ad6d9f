using Engine;

namespace Quenlith.Downloading.LevelManifest;

/// <summary>The manifest for one version of the game.</summary>
public sealed class ManifestItem
{
    [Stored] Version version = new();
    [Stored] string manifestUrl = "";

    public ManifestItem() { }

    public ManifestItem(Version version, string manifestUrl)
    {
        this.version = version;
        this.manifestUrl = manifestUrl;
    }

    public Version Version => version;
    public string ManifestUrl => manifestUrl;
}
