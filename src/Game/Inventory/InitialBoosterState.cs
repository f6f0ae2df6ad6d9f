namespace Quenlith;

/// <summary>Whether a start booster can be used.</summary>
public enum InitialBoosterState
{
    None = 0,

    /// <summary>There are some in stock.</summary>
    Default = 1,
    Empty = 2,

    /// <summary>The player has not reached its level yet.</summary>
    Locked = 3,

    /// <summary>It is free until a time runs out.</summary>
    Infinity = 4,
}
