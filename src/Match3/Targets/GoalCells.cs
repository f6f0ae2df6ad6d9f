using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Knows which cells still serve a goal, and which of them homing boosters are already flying at.</summary>
sealed class GoalCells(Board board)
{
    readonly Dictionary<TargetData, HashSet<CellPair>> cellsChosenByTargetBoosters = [];

    TargetData[] Goals => board.TargetManager.LevelProgress;

    /// <summary>Whether an open goal needs what the cell holds; the last flag also counts what produces mails and photos.</summary>
    public bool IsTargetCell(Cell cell, bool isCarpetNeeded, bool suitableForTargetBooster)
    {
        foreach (var goal in Goals)
            if (IsTargetCell(cell, goal, isCarpetNeeded, suitableForTargetBooster))
                return true;
        return false;
    }

    /// <summary>False only when the cell serves goals and boosters in flight already cover every one of them.</summary>
    public bool IsWorthAimingAt(CellPair cellPair, bool isCarpetNeeded)
    {
        var goals = GetAllTargetsForCell(cellPair.rootCell, isCarpetNeeded);
        return goals.Length == 0 || !Array.TrueForAll(goals, IsSaturated);
    }

    public void Claim(CellPair cellPair, bool isCarpetNeeded)
    {
        foreach (var goal in GetAllTargetsForCell(cellPair.rootCell, isCarpetNeeded))
        {
            if (!cellsChosenByTargetBoosters.TryGetValue(goal, out var claims))
                cellsChosenByTargetBoosters[goal] = claims = [];
            claims.Add(cellPair);
        }
    }

    public void Release(CellPair cellPair)
    {
        foreach (var claims in cellsChosenByTargetBoosters.Values)
            claims.Remove(cellPair);
    }

    /// <summary>
    /// Whether no cell of the current part serves a goal; with <paramref name="isPartTarget"/>, no cell of the strip that a scroll
    /// by that step and direction takes out of view. What stays in view may be finished further on, if it cannot be here.
    /// </summary>
    public bool AreAllLevelPartTargetsDone(bool isPartTarget, int partStep, Direction partDirection)
    {
        foreach (var cell in board.Cells(isLevelPart: true))
            foreach (var goal in Goals)
                if (IsTargetCell(cell, goal, isCarpetNeeded: true, suitableForTargetBooster: true)
                    && (IsLeftBehind(cell) || !isPartTarget && !IsFinishedFurtherOn(cell, goal) || LosesItsExit(cell, goal) || LosesItsWay(cell, goal)))
                    return false;
        return true;

        bool IsLeftBehind(Cell cell) => partDirection == Direction.None || DistanceFromRear(cell, partDirection) < partStep;

        bool LosesItsExit(Cell cell, TargetData goal) =>
            goal is ArtifactTargetData && ArtifactRoutes.LeadToExit(board, cell.Content!, IsInView)
            && !ArtifactRoutes.LeadToExit(board, cell.Content!, further => !IsLeftBehind(further));

        bool LosesItsWay(Cell cell, TargetData goal) =>
            goal is HeartsTargetData
            && board.CookiesManager?.GetCookieMainModuleByObject(cell.Content) is { CookieTargetObject: not null } cookie
            && cookie.Directions.ConvertAll(place => board[place]) is var way && way.TrueForAll(IsInView) && way.Exists(IsLeftBehind);

        bool IsFinishedFurtherOn(Cell cell, TargetData goal) => goal switch
        {
            ArtifactTargetData => IsHalfInView(cell.Content!) || !ArtifactRoutes.LeadToExit(board, cell.Content!, IsInView),

            // A toy rocket over the layer fills only when all of it is in view.
            ProtectionTargetData => cell.Content is { } content && IsHalfInView(content),
            HeartsTargetData => board.CookiesManager?.GetCookieMainModuleByObject(cell.Content)?.CookieTargetObject?.Cell is { } hamster && !IsInView(hamster),
            UnderTileTargetData => cell.UnderTileObject?.ContainedCells.All(IsInView) == false,
            _ => false,
        };
    }

    bool IsHalfInView(BoardObject content) => content.BigObjectComponent?.BigObjectCells.TrueForAll(IsInView) == false;

    bool IsInView(Cell cell) => board.IsCellInLevelPart(cell.X, cell.Y);

    /// <summary>Cells between this one and the edge of the current part that a scroll leaves behind.</summary>
    int DistanceFromRear(Cell cell, Direction scrollDirection) => scrollDirection switch
    {
        Direction.Left => board.PartEndCellCoordinates.x - cell.X,
        Direction.Up => cell.Y - board.PartStartCellCoordinates.y,
        Direction.Right => cell.X - board.PartStartCellCoordinates.x,
        Direction.Down => board.PartEndCellCoordinates.y - cell.Y,
        _ => int.MaxValue,
    };

    TargetData[] GetAllTargetsForCell(Cell cell, bool isCarpetNeeded) =>
        Array.FindAll(Goals, goal => IsTargetCell(cell, goal, isCarpetNeeded, suitableForTargetBooster: false));

    bool IsSaturated(TargetData goal) => goal switch
    {
        ArtifactTargetData { ObjectType: ObjectType.BigArtifact, TargetCount: < 2 } => false,
        UnderTileTargetData => goal.TargetCount <= board.UnderTilesObjectsManager?.GetUnderTiledObjectsCountAreGoingToDestroy(),
        _ => cellsChosenByTargetBoosters.TryGetValue(goal, out var claims) && goal.TargetCount <= claims.Count,
    };

    static bool IsTargetCell(Cell cell, TargetData goal, bool isCarpetNeeded, bool suitableForTargetBooster) =>
        cell.IsActiveAndNotSpawner && !goal.IsTargetDone && goal switch
        {
            ProtectionTargetData { ProtectionType: ProtectionType.Carpet } =>
                isCarpetNeeded && !ProtectionManager.IsCellOrContentProtectedWith(cell, ProtectionType.Carpet),
            ProtectionTargetData { ProtectionType: var type } =>
                type is ProtectionType.Web or ProtectionType.Grass or ProtectionType.Oil
                && ProtectionManager.IsCellOrContentProtectedWith(cell, type),
            ObjectTargetData { ObjectType: ObjectType.Mail } when suitableForTargetBooster =>
                cell.Content?.ObjectType is ObjectType.Mail or ObjectType.MailBox,
            ObjectTargetData { ObjectType: ObjectType.PolaroidPhoto } when suitableForTargetBooster =>
                cell.Content?.ObjectType == ObjectType.Polaroid,
            _ => cell.Content is { } content && goal.IsValidObject(content),
        };
}
