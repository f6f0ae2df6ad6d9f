namespace Modules.Story;

/// <summary>Names of animations, of which one is picked at random.</summary>
public class CharacterAnimationsData : EnumDatas<CharacterAnimationType, string>
{
    public CharacterAnimationsData() { }

    public CharacterAnimationsData(CharacterAnimationsData other) : base(other) { }
}
