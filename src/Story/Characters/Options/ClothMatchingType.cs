namespace Modules.Story;

/// <summary>What putting on a garment does to another one.</summary>
public enum ClothMatchingType
{
    None = 0,
    Match = 1,

    /// <summary>The other one is taken off for good.</summary>
    NoMatch = 2,

    /// <summary>The other one is taken off while this one is worn, and comes back afterwards.</summary>
    MatchWithHide = 3,
    MatchWithRestrictions = 4,
}
