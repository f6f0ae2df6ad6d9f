namespace Modules.Match3;

/// <summary>One match as it is reported to the board.</summary>
public struct MatchEventInfo
{
    /// <summary>Counts down from -1 through the level.</summary>
    public int id;

    /// <summary>The index in <see cref="matchObjects"/> of the object whose cell may take the match's booster, -1 for none.</summary>
    public int boosterCreationAnchorId;

    /// <summary>The members, plain pieces first.</summary>
    public BoardObject[] matchObjects;

    public MatchType matchType;

    /// <summary>The swapped cell that the match belongs to; null for a cascade.</summary>
    public Cell? inputCell;

    public MatchInitiator matchInitiator;
}
