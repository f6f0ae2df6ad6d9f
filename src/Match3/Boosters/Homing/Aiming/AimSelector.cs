namespace Modules.Match3;

/// <summary>Draws the targets of homing rockets from the candidates of one scan, the highest priority level first.</summary>
sealed class AimSelector(Board board, List<CellPair>[] cellsByPriority, bool isCarpetNeeded)
{
    /// <summary>
    /// Chooses a pair and claims its goals. Cells whose goals the rockets in flight already cover are chosen only when nothing else
    /// is left.
    /// </summary>
    internal CellPair? Take() => CheckCellPairs(checkLevelTarget: true) ?? CheckCellPairs(checkLevelTarget: false);

    CellPair? CheckCellPairs(bool checkLevelTarget)
    {
        foreach (var pairs in cellsByPriority)
        {
            if (SelectCellFromList(pairs, checkLevelTarget) is not { } chosen)
                continue;

            board.TargetManager.OnCellSelectedByTargetBooster(chosen, isCarpetNeeded);

            // An artifact aims at the cell below it, which may be a candidate of another level in its own right.
            foreach (var level in cellsByPriority)
                level.RemoveAll(pair => pair.targetCell == chosen.targetCell);
            return chosen;
        }

        return null;
    }

    CellPair? SelectCellFromList(List<CellPair> pairs, bool checkLevelTarget)
    {
        if (pairs.Count == 0 || GetRandomCellPair(pairs) is not { } pick)
            return null;
        if (!checkLevelTarget || IsUncovered(pick))
            return pick;

        var index = pairs.FindIndex(IsUncovered);
        return index < 0 ? null : pairs[index];
    }

    bool IsUncovered(CellPair pair) => board.TargetManager.IsCellSuitableForLevelTargets(pair, isCarpetNeeded);

    /// <summary>A weighted draw among the pairs whose target cell is filled; null without any.</summary>
    static CellPair? GetRandomCellPair(List<CellPair> pairs)
    {
        var filled = pairs.FindAll(static pair => !pair.targetCell.IsContentNull);
        var threshold = Match3LevelsManager.Instance.RandomFloat * filled.Sum(WeightOf);
        var sum = 0f;
        foreach (var pair in filled)
        {
            sum += WeightOf(pair);
            if (sum >= threshold)
                return pair;
        }

        return filled.Count == 0 ? null : filled[^1];
    }

    static float WeightOf(CellPair pair) =>
        Settings.Match3.TargetBoosterSettings.CustomTargetAimWeights.Find(weight => weight.IsSuitable(pair.targetCell))?.GetWeight(pair.targetCell)
        ?? 1;
}
