/*
 * Holds the idle and tap lists and the reactions by category, and gives a copy its own lists, so
 * that adding to one leaves the other alone.
 */
using Engine;

namespace Modules.Story;

/// <summary>What a character plays while being customized: at rest, when tapped and when changed.</summary>
public class CharacterCustomizationAnimationData
{
    public CharacterAnimationsData idleData = new();
    public CharacterAnimationsData tapData = new();
    [Stored] List<CharacterCustomizationAnimationPartCategoryData> actionDatas = [];

    public CharacterCustomizationAnimationData() { }

    public CharacterCustomizationAnimationData(CharacterCustomizationAnimationData other)
    {
        idleData = new CharacterAnimationsData(other.idleData);
        tapData = new CharacterAnimationsData(other.tapData);
        // Each entry is new, but its base constructor shares the elements, so both sides refer to
        // the same CharacterCustomizationAnimationBodyPartData objects.
        actionDatas.CopyFrom(other.actionDatas, static entry => new CharacterCustomizationAnimationPartCategoryData(entry));
    }

    public List<CharacterCustomizationAnimationPartCategoryData> ActionDatas => actionDatas;
}
