namespace Modules.Story;

/// <summary>A body part and the name of the skin worn on it.</summary>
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
