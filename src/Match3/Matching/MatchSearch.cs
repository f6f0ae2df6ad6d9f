using Modules.Match3.PatternCache;

namespace Modules.Match3;

/// <summary>Tests the patterns against the current level part to find complete matches and possible moves.</summary>
public sealed class MatchSearch(Board board, MatchPatternController patterns)
{
    /// <summary>How far the anchor of a pattern may lie from a cell that it covers.</summary>
    public const int MaxPatternLength = 4;

    const int MatchesPoolCapacity = 4;
    const int MatchesPoolCapacityPerList = 32;

    readonly ListsPool<MatchInfo> matchesPool = new(MatchesPoolCapacity, MatchesPoolCapacityPerList);
    readonly CacheRegistry cacheRegistry = new(board);

    /// <summary>Whether some swap in the current part makes a match or joins boosters.</summary>
    public bool IsAnyMovePossible()
    {
        cacheRegistry.Discard();
        var start = board.PartStartCellCoordinates;
        var end = board.PartEndCellCoordinates;
        foreach (var pattern in patterns.PossibleMatchPatterns)
            for (var x = start.x; x <= end.x; x++)
                for (var y = start.y; y <= end.y; y++)
                    if (pattern.DoesPatternExist(x, y, board, cacheRegistry))
                        return true;
        return false;
    }

    /// <summary>Appends every possible move, overlapping ones too, and sorts the list by descending priority.</summary>
    public void FindPossibleMoves(List<MatchInfo> moves)
    {
        IterateAllMatchPatterns(patterns.PossibleMatchPatterns, moves);
        SortFoundPatterns(moves);
    }

    /// <summary>Every complete match in the order found. Return the list with <see cref="Release"/>.</summary>
    public List<MatchInfo> CheckCompletePatterns()
    {
        var matches = matchesPool.Pop();
        IterateAllMatchPatterns(patterns.MatchPatterns, matches);
        return matches;
    }

    /// <summary>The complete matches that cover a cell, by descending priority. Return the list with <see cref="Release"/>.</summary>
    public List<MatchInfo> CheckPatternsFromPoint(int x, int y)
    {
        var matches = matchesPool.Pop();
        IterateAllMatchPatterns(
            patterns.MatchPatterns, matches, x - MaxPatternLength, x + MaxPatternLength - 1, y - MaxPatternLength, y + MaxPatternLength - 1);

        var content = board[x, y].Content;
        for (var i = matches.Count - 1; i >= 0; i--)
            if (content is null || !matches[i].matchedObjects.Contains(content))
                matches.RemoveAt(i);

        SortFoundPatterns(matches);
        return matches;
    }

    public void Release(List<MatchInfo> matches) => matchesPool.Push(matches);

    /// <summary>Sorts by descending priority. Equal priorities keep their order, so that the same match wins every time.</summary>
    public static void SortFoundPatterns(List<MatchInfo> matches)
    {
        for (var i = 1; i < matches.Count; i++)
        {
            var match = matches[i];
            var place = i;
            for (; place > 0 && matches[place - 1].priority < match.priority; place--)
                matches[place] = matches[place - 1];
            matches[place] = match;
        }
    }

    /// <summary>Drops every match that shares an object with an earlier one that is kept.</summary>
    public static List<MatchInfo> RemoveMergedPatterns(List<MatchInfo> matches)
    {
        for (var kept = 0; kept < matches.Count; kept++)
            for (var later = matches.Count - 1; later > kept; later--)
                if (matches[later].Overlaps(matches[kept]))
                    matches.RemoveAt(later);
        return matches;
    }

    /// <summary>Tries each pattern at every anchor of the window that lies in the current part, column by column.</summary>
    void IterateAllMatchPatterns(
        List<MatchPattern> tried, List<MatchInfo> found, int minX = 0, int maxX = int.MaxValue, int minY = 0, int maxY = int.MaxValue)
    {
        cacheRegistry.Discard();
        minX = Math.Max(minX, board.PartStartCellCoordinates.x);
        maxX = Math.Min(maxX, board.PartEndCellCoordinates.x);
        minY = Math.Max(minY, board.PartStartCellCoordinates.y);
        maxY = Math.Min(maxY, board.PartEndCellCoordinates.y);

        foreach (var pattern in tried)
            for (var x = minX; x <= maxX; x++)
                for (var y = minY; y <= maxY; y++)
                    pattern.CheckExistPatterns(x, y, board, found, cacheRegistry);
    }
}
