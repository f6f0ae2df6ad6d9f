using Engine;

namespace Modules.Assets;

/// <summary>An <see cref="AssetLink"/> as an entry of a stored table.</summary>
public struct AssetLinkWrapper(EngineObject? asset)
{
    public AssetLink link = new(asset);
}
