namespace Modules.Story;

/// <summary>Declares a person of a scene.</summary>
public class SceneCharacterData : SceneObjectData
{
    public CharacterGender gender = CharacterGender.Male;

    /// <summary>Her look is saved as that of the player's heroine.</summary>
    public bool isMainCharacter;

    public SceneCharacterData() { }

    public SceneCharacterData(SceneCharacterData other) : base(other)
    {
        gender = other.gender;
        isMainCharacter = other.isMainCharacter;
    }

    public override bool Equals(SceneObjectData? other) =>
        other is SceneCharacterData character && character.gender == gender && base.Equals(other);
}
