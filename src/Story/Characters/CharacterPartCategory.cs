namespace Modules.Story;

/// <summary>The groups of <see cref="CharacterBodyPart"/>, in their order. The upper half of a number is the half of the look.</summary>
public enum CharacterPartCategory
{
    Head = 0x00000, Body,

    Hats = 0x10000, Top, Bottom, TopAndBottom, Footwear, Underwear, Suits, Accessories, Hair, Makeup, Other, Object,
}
