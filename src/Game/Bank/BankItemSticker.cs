using Engine;

namespace Quenlith;

/// <summary>The template of a badge on a store item.</summary>
public class BankItemSticker : Component
{
    public StickerType type;

    public StickerType Type => type;
}
