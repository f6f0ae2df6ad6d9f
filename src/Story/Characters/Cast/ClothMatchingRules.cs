using static Modules.Story.CharacterBodyPart;
using static Modules.Story.ClothMatchingType;

namespace Modules.Story;

/// <summary>
/// Which garments cannot be worn together: one top, one jacket, one bottom and one pair of shoes at a time. A dress hides top
/// and bottom, and goes when either is put on.
/// </summary>
public static class ClothMatchingRules
{
    static readonly CharacterBodyPart[] tops = [TopDress, Shirt, Singlet, Blouse, TShirt];
    static readonly CharacterBodyPart[] jackets = [Coat, Blazers];
    static readonly CharacterBodyPart[] bottoms = [Skirt, Shorts, Pants];
    static readonly CharacterBodyPart[] shoes = [Shoes, BalletShoes, Sneakers, AnkleBoots];

    public static ClothMatchingData Build() => new()
    {
        CategoryClothMatchingDatas =
        {
            Category(CharacterPartCategory.Top, [.. OneOf(tops, Dress), .. OneOf(jackets)]),
            Category(CharacterPartCategory.Bottom, OneOf(bottoms, Dress)),
            Category(CharacterPartCategory.TopAndBottom, [Rules(Dress, MatchWithHide, [.. tops, .. bottoms])]),
            Category(CharacterPartCategory.Footwear, OneOf(shoes)),
        },
    };

    static CategoryClothMatchingDatas Category(CharacterPartCategory category, IEnumerable<BodypartClothMatchingData> parts)
    {
        var rules = new CategoryClothMatchingDatas { dataEnumType = category };
        rules.Datas.AddRange(parts);
        return rules;
    }

    /// <summary>Each part of a group takes off the others, and the further parts.</summary>
    static IEnumerable<BodypartClothMatchingData> OneOf(CharacterBodyPart[] group, params CharacterBodyPart[] further) =>
        group.Select(part => Rules(part, NoMatch, group.Where(other => other != part).Concat(further)));

    static BodypartClothMatchingData Rules(CharacterBodyPart part, ClothMatchingType type, IEnumerable<CharacterBodyPart> against)
    {
        var rules = new BodypartClothMatchingData { dataEnumType = part };
        rules.Datas.AddRange(against.Select(other => new CharacterBodyPartMatchData { dataEnumType = other, clothMatchingType = type }));
        return rules;
    }
}
