namespace Quenlith.Services;

/// <summary>The element of the manifest under which an entry goes.</summary>
public enum AndroidManifestParent
{
    Manifest = 0,
    Application = 1,
    MainActivity = 2,
}
