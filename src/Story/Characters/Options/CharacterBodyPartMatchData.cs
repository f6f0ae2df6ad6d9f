/*
 * Adds only constructors; a copy takes its key and its matching type through the base classes.
 */
namespace Modules.Story;

/// <summary>A rule against one part.</summary>
public class CharacterBodyPartMatchData : ClothMatchData<CharacterBodyPart>
{
    public CharacterBodyPartMatchData() { }

    public CharacterBodyPartMatchData(CharacterBodyPartMatchData other) : base(other) { }
}
