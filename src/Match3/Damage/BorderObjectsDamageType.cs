namespace Modules.Match3;

/// <summary>What can break a thing on a cell's edge.</summary>
[Flags]
public enum BorderObjectsDamageType : byte
{
    None = 0,

    /// <summary>Matches next to it.</summary>
    Match = 1,
    ColorBall = 2,

    /// <summary>Boosters and the tools of a level.</summary>
    Boosters = 4,
    Any = Match | ColorBall | Boosters,
}
