namespace Modules.Story;

/// <summary>One member of the cast. Skins are listed by their names, separated by spaces.</summary>
public sealed record Person(string Name, CharacterGender Gender, string BodySkins, SkinColorData Skin, HairColorData Hair)
{
    /// <summary>Clothes and hair by occasion; the first is the everyday outfit.</summary>
    public OrderedDictionary<string, string> Outfits { get; } = [];

    public CharacterData Body => Preset(Name, BodySkins);

    /// <summary>The clothes preset of an occasion, named like "Mara/ball".</summary>
    public CharacterData Clothes(string occasion) => Preset($"{Name}/{occasion}", Outfits[occasion]);

    /// <summary>Body and clothes together, in the everyday outfit unless another is named.</summary>
    public CharacterData Look(string? occasion = null) => Wearing(Outfits[occasion ?? Outfits.GetAt(0).Key]);

    public CharacterData Wearing(string skins) => Preset(Name, $"{BodySkins} {skins}");

    CharacterData Preset(string id, string skins)
    {
        var data = new CharacterData { characterId = id, gender = Gender, skinColorData = Skin, hairColorData = Hair };
        data.SetParts([.. skins.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(CharacterSkinPart.Named)]);
        return data;
    }
}
