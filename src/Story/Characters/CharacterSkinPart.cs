namespace Modules.Story;

/// <summary>One part of a character's look: the skin that it wears there.</summary>
public class CharacterSkinPart
{
    public CharacterBodyPart bodyPart;

    /// <summary>The skin's name in the figure's data.</summary>
    public string? characterSkinPart;

    public CharacterSkinPart() { }

    public CharacterSkinPart(CharacterBodyPart part, string? skin)
    {
        bodyPart = part;
        characterSkinPart = skin;
    }

    public CharacterSkinPart(CharacterSkinPart other) : this(other.bodyPart, other.characterSkinPart) { }

    /// <summary>Clothes, hair and make-up, or the body itself.</summary>
    public CharacterCustomizationCategory Category =>
        bodyPart.IsCloth() ? CharacterCustomizationCategory.Clothes : CharacterCustomizationCategory.Body;

    /// <summary>The part for a skin whose name begins with it, as those of both figures do: "Dress/velvetGown".</summary>
    public static CharacterSkinPart Named(string skin) => new(Enum.Parse<CharacterBodyPart>(skin.Split('/')[0]), skin);
}
