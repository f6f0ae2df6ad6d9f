using Engine;
using Engine.Animation;
using Modules.Story;
using static Modules.Story.CharacterBodyPart;

namespace Quenlith.Customization;

/// <summary>Options for the customization screen that offer every skin which the two figures have.</summary>
public static class CustomizationOptions
{
    /// <summary>In the order of their buttons. The first of each half is always worn, since opening its page applies it.</summary>
    internal static readonly CharacterBodyPart[] Parts =
    [
        Face, BodyForm,
        Hairstyles, Beards, Mustache, Dress, Blouse, Shirt, TShirt, Singlet, TopDress, Vests, Skirt, Pants, Shorts, Blazers, Coat,
        Shoes, BalletShoes, Sneakers, AnkleBoots, Hat, Glasses, Earrings, Necklace, Bracelets, ScarvesAndShawls, Bows,
    ];

    /// <summary>These begin with an empty name, which takes them off.</summary>
    static readonly CharacterBodyPart[] optionalParts =
        [Beards, Mustache, Vests, Blazers, Coat, Hat, Glasses, Earrings, Necklace, Bracelets, ScarvesAndShawls, Bows];

    public static CharacterCustomizationData Build() => new()
    {
        GenderDatas = { BuildGender(CharacterGender.Female), BuildGender(CharacterGender.Male) },
    };

    static CharacterCustomizationGenderData BuildGender(CharacterGender gender)
    {
        var figure = Resources.Load<SkeletonData>(CharacterFigure.SkeletonPath(gender))!;
        var offers = Parts.Select(part => BuildOffer(part, figure)).Where(offer => offer.IsDataCountValidated).ToList();
        var body = new CharacterCustomizationCategoryData { dataEnumType = CharacterCustomizationCategory.Body };
        var clothes = new CharacterCustomizationCategoryData { dataEnumType = CharacterCustomizationCategory.Clothes };
        foreach (var offer in offers)
            (offer.dataEnumType.IsCloth() ? clothes : body).Datas.Add(offer);

        return new CharacterCustomizationGenderData
        {
            dataEnumType = gender,
            Datas = { body, clothes },
            characterCustomizationAnimationData = BuildAnimations(),
            clothMatchingData = ClothMatchingRules.Build(),
        };
    }

    static CharacterCustomizationBodypartData BuildOffer(CharacterBodyPart part, SkeletonData figure)
    {
        var offer = new CharacterCustomizationBodypartData { dataEnumType = part };
        offer.Datas.AddRange(figure.Skins.Select(skin => skin.Name).Where(name => name.StartsWith($"{part}/", StringComparison.Ordinal)));
        if (offer.IsDataCountValidated && optionalParts.Contains(part))
            offer.Datas.Insert(0, "");
        return offer;
    }

    static CharacterCustomizationAnimationData BuildAnimations() => new()
    {
        idleData = OneOf(CharacterPoses.Idle("Neutral", "Hip"), CharacterPoses.Idle("Happy")),
        tapData = OneOf("Tap/Giggle", "Tap/Wave"),
        ActionDatas =
        {
            Reaction(CharacterPartCategory.Head, "Wardrobe/Like"),
            Reaction(CharacterPartCategory.Body, "Wardrobe/Look"),
            Reaction(CharacterPartCategory.Hair, "Wardrobe/Hair"),
            Reaction(CharacterPartCategory.Hats, "Wardrobe/Hair", "Wardrobe/Like"),
            Reaction(CharacterPartCategory.Top, "Wardrobe/Look", "Wardrobe/Like"),
            Reaction(CharacterPartCategory.Bottom, "Wardrobe/Look", "Wardrobe/Like"),
            Reaction(CharacterPartCategory.TopAndBottom, "Wardrobe/Like", "Wardrobe/Love"),
            Reaction(CharacterPartCategory.Footwear, "Wardrobe/Shoes"),
            Reaction(CharacterPartCategory.Accessories, "Wardrobe/Like", "Wardrobe/Love"),
        },
    };

    static CharacterCustomizationAnimationPartCategoryData Reaction(CharacterPartCategory category, params string[] animations) =>
        new() { dataEnumType = category, categoryDatas = OneOf(animations) };

    static CharacterAnimationsData OneOf(params string[] animations)
    {
        var list = new CharacterAnimationsData { dataEnumType = CharacterAnimationType.Animation };
        list.Datas.AddRange(animations);
        return list;
    }
}
