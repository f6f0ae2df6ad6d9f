namespace Modules.Match3;

/// <summary>When the generators of a kind are checked for being spent, and destroyed if they are.</summary>
[Flags]
public enum DeathBehaviourEnum
{
    None = 0,

    /// <summary>After an item has become the content of a cell.</summary>
    OnChildCreated = 1,

    /// <summary>When an item sets off for its goal.</summary>
    OnPreTargetsUpdated = 2,
}
