namespace Modules.Match3;

/// <summary>One found match: a complete one, or a possible move that a single swap would complete.</summary>
public class MatchInfo(
    MatchType matchType, List<BoardObject> matchedCells, int priority, BoardObject? replacingObject, BoardObject? matchPartObject,
    int boosterCreationAnchorId)
{
    public MatchType matchType = matchType;

    /// <summary>The pieces of the match; for a possible move, the moving piece is among them.</summary>
    public List<BoardObject> matchedObjects = [.. matchedCells];

    /// <summary>For a possible move, the object that is swapped away; null for a complete match.</summary>
    public BoardObject? replacingObject = replacingObject;

    /// <summary>For a possible move, the piece that moves; null for a complete match.</summary>
    public BoardObject? matchPartObject = matchPartObject;

    public int priority = priority;

    /// <summary>The index of the member whose cell may take the match's booster, -1 for none.</summary>
    public int boosterCreationAnchorId = boosterCreationAnchorId;

    public bool IsContainBooster => matchedObjects.Exists(static member => member.IsBooster);

    /// <summary>The cells of the members, then that of the object which the move swaps away.</summary>
    public List<Cell> GetCells()
    {
        var cells = matchedObjects.Select(member => member.Cell).OfType<Cell>().ToList();
        if (replacingObject is { Cell: { } cell } && !matchedObjects.Contains(replacingObject))
            cells.Add(cell);
        return cells;
    }

    internal bool Overlaps(MatchInfo other)
    {
        foreach (var member in matchedObjects)
            if (other.matchedObjects.Contains(member))
                return true;
        return false;
    }
}
