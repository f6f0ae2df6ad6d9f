namespace Quenlith.Asset;

/// <summary>The tables of <see cref="AssetPaths"/>.</summary>
public enum AssetType
{
    None = 0,
    Audio = 1,
    Effect = 2,
    Character = 3,
}
