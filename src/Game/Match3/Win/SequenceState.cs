namespace Quenlith.Match3;

/// <summary>The steps that follow a win.</summary>
public enum SequenceState
{
    /// <summary>The sequence is over.</summary>
    None = 0,

    /// <summary>The moves that are left become boosters and fire.</summary>
    Explosion = 1,

    /// <summary>The player is given her star.</summary>
    Win = 2,

    /// <summary>The player is told that all goals are done.</summary>
    AllTargetsDone = 3,
}
