namespace Modules.Match3;

/// <summary>The shapes of matches.</summary>
public enum MatchType : ushort
{
    None = 0,
    HorizontalLine3 = 1,
    HorizontalLine4 = 2,
    HorizontalLine5 = 3,
    VerticalLine3 = 4,
    VerticalLine4 = 5,
    VerticalLine5 = 6,
    Square4 = 7,
    XCross = 8,

    /// <summary>Boosters side by side, whatever their colours.</summary>
    BoostersMerge = 9,
    TCross = 10,
    LCross = 11,
}
