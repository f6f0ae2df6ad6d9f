namespace Modules.Match3;

/// <summary>The key of a tiled layer. The ranges of background, objects and protections never overlap.</summary>
readonly record struct TilemapUid(int Id)
{
    const int BackgroundId = 1;
    const int OffsetIdObject = 0x100000;
    const int OffsetIdProtection = 0x200000;

    internal static TilemapUid BackgroundToTilemapUid => new(BackgroundId);

    internal static TilemapUid ObjectToTilemapUid(ObjectType type) => new(OffsetIdObject + (int)type);

    internal static TilemapUid ProtectionToTilemapUid(ProtectionType type) => new(OffsetIdProtection + (int)type);
}
