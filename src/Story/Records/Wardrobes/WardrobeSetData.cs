using Engine;

namespace Modules.Story;

/// <summary>Garments that are put on together.</summary>
public class WardrobeSetData
{
    /// <summary>Its share of the outfit's price, in stars.</summary>
    public float setPrice;

    [Stored] List<CharacterSkinPart> characterSkinParts = [];

    public WardrobeSetData() { }

    public WardrobeSetData(WardrobeSetData other)
    {
        setPrice = other.setPrice;
        characterSkinParts.CopyFrom(other.characterSkinParts, static item => new CharacterSkinPart(item));
    }

    public List<CharacterSkinPart> CharacterSkinParts => characterSkinParts;
}
