namespace Modules.Story;

/// <summary>A person in a state. Persons walk by the plain move and have no tweens.</summary>
public class StateCharacterData : StateAnimatedObjectData
{
    /// <summary>From this state on the outfit comes from <see cref="overrideClothType"/>.</summary>
    public bool overrideCloth;

    public CharacterSkinSetType overrideClothType;
    public string? bodyPreset;
    public string? clothPreset;

    public StateCharacterData() => animationData.Animations.Add(new StoryObjectAnimationData("Idle/Neutral.Def.Def.Standart"));

    public StateCharacterData(StateCharacterData other) : base(other)
    {
        overrideCloth = other.overrideCloth;
        overrideClothType = other.overrideClothType;
        bodyPreset = other.bodyPreset;
        clothPreset = other.clothPreset;
        TweenSequenceInfo.TweenList.Clear();
    }

    public override bool IsDefault => base.IsDefault && !overrideCloth && animationData.Animations.Count == 0;

    public override void CopyParameters(StateObjectData source)
    {
        base.CopyParameters(source);
        var other = (StateCharacterData)source;
        movingAnimation = other.movingAnimation;
        afterMovingAnimation = other.afterMovingAnimation;
    }
}
