using System.Numerics;
using Engine;

namespace Modules.Match3;

/// <summary>Lists the possible moves and highlights the best one.</summary>
sealed class MoveHints(MatchManager manager)
{
    MatchInfo? hintMatch;

    public List<MatchInfo> PossibleMatchInfos { get; } = [];

    public void CheckPossiblePatterns()
    {
        ClearPossibleMatchInfos();
        manager.Search.FindPossibleMoves(PossibleMatchInfos);
    }

    public void ClearPossibleMatchInfos()
    {
        PossibleMatchInfos.Clear();
        hintMatch = null;
    }

    /// <summary>
    /// Highlights the given move, or else the best pair of boosters, a move that makes a booster, or any move; the piece that is to
    /// move nudges in its direction. A given move is not stored: the caller must end its highlight.
    /// </summary>
    public void HighlightPossibleMatch(MatchInfo? forcedHintMatch, Action? callback)
    {
        CheckPossiblePatterns();
        MatchSearch.RemoveMergedPatterns(PossibleMatchInfos);
        if (forcedHintMatch is null)
            hintMatch = GetMostValuableBoosterMatch() ?? GetBoosterMakingMatch() ?? PossibleMatchInfos.FirstOrDefault();
        if ((forcedHintMatch ?? hintMatch) is not { } shown)
            return;

        foreach (var member in shown.matchedObjects)
            if (member.IsAlive())
                member.StartHighlight(callback);
        if (shown is { matchPartObject.Cell: { } from, replacingObject.Cell: { } to })
            shown.matchPartObject.VisualComponent.StartNudging(new Vector2(to.X - from.X, to.Y - from.Y));
    }

    public void StopHighlightingMatch(bool isImmediately)
    {
        if (hintMatch is null)
            return;

        foreach (var member in hintMatch.matchedObjects)
            if (member.IsAlive())
                member.StopHighlight(isImmediately);
    }

    MatchInfo? GetBoosterMakingMatch() => PossibleMatchInfos.Find(move => manager.matchesBoosterCreate.Contains(move.matchType));

    /// <summary>The first of the booster pairs that are worth most; null when none is worth anything.</summary>
    MatchInfo? GetMostValuableBoosterMatch()
    {
        var best = PossibleMatchInfos.MaxBy(GetBoosterMatchPriority);
        return GetBoosterMatchPriority(best) > 0 ? best : null;
    }

    int GetBoosterMatchPriority(MatchInfo? matchInfo) =>
        matchInfo is { matchType: MatchType.BoostersMerge } ? matchInfo.matchedObjects.Sum(WorthOf) : 0;

    int WorthOf(BoardObject booster) => manager.boostersMatchPriority.Find(entry => entry.boosterType == booster.ObjectType).boosterPriority;
}
