namespace Modules.Story;

/// <summary>The groups of <see cref="CharacterBodyPart"/>, in their order. The upper 16 bits tell body (0) from clothes (1).</summary>
public enum CharacterPartCategory
{
    Head = 0x00000, Body,

    Hats = 0x10000, Top, Bottom, TopAndBottom, Footwear, Underwear, Suits, Accessories, Hair, Makeup, Other, Object,
}
