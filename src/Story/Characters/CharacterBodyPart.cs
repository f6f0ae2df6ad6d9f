namespace Modules.Story;

/// <summary>
/// The parts of a character's look. The upper 16 bits of a value are the part's group; clothes begin with hats.
/// </summary>
public enum CharacterBodyPart
{
    None = -1,

    Face = 0x00000, Eyes, Brows, Nose, Mouth, Ears, FaceTexture, FaceUnique, Lashes, Pupils,

    BodyForm = 0x10000, Musculature, BodyTexture, Chest, Buttocks, Limbs,

    Hat = 0x20000,

    TopDress = 0x30000, Shirt, Singlet, Coat, Blouse, Blazers, TShirt, Vests,

    Skirt = 0x40000, Shorts, Leggins, Pants,

    Bodysuit = 0x50000, Dress,

    Boots = 0x60000, Shoes, Espadrilles, FlipFlops, Sandals, Muhli, Sneakers, Loafers, AnkleBoots, HighBoots, BalletShoes,
    Brogues, Oxfords, VietnameseHat, CourtShoes,

    UnderwearTop = 0x70000, UnderwearBottom, UnderwearSet, Socks,

    HomeClothes = 0x80000, Beachwear, Special,

    Jewelry = 0x90000, Handbag, Glasses, Gadgets, Belts, ScarvesAndShawls, Bijouterie, Gloves, Earrings, Bracelets, BeltBags,
    Necklace, Bows,

    Hairstyles = 0xA0000, Beards, Mustache,

    EyesShadow = 0xB0000, EyesEyelashes, AllFaceMakeup, AddMakeupFace, Lipstick, Manicure,

    Tattoo = 0xC0000, BodyPiercing, Scars, Freckles, Moles, Vitiligo,

    Cup = 0xD0000,
}
