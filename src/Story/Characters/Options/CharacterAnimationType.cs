namespace Modules.Story;

/// <summary>Whether a name stands for a group of animations or for a single one.</summary>
public enum CharacterAnimationType
{
    Category = 0,
    Animation = 1,
}
