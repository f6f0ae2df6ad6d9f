using Engine;

namespace Modules.Match3;

/// <summary>Decides where the object in a cell may fall right now: straight on, diagonally or through a teleport.</summary>
public sealed class FallRules(Board board)
{
    /// <summary>A column raycast that gets this far is in a cycle.</summary>
    const int MaxRaycastDepth = 100;

    GravitationManager Gravity => board.GravitationManager;

    /// <summary>Whether the cell holds an object that nothing keeps from leaving.</summary>
    public static bool IsFreeToFall(Cell cell) =>
        cell.IsActive
        && cell.Content is { FallModule.IsContinuedFallDenied: false, MoveModule.IsBusy: false } content
        && (content.DestroyingType == DestroyingType.None || content.CanFallDuringDestruction)
        && !cell.IsBonusLocked() && !cell.DenyInOutFalling && !cell.DenyContentToBeFalling;

    /// <summary>Whether the object in an entry's cell can go to the exit.</summary>
    public static bool IsAvailableForTeleporting(Teleport teleport) =>
        teleport is { TeleportType: TeleportType.In, PairTeleport: { TeleportType: TeleportType.Out, DependentCell: { } exit }, DependentCell: { } entry }
        && exit.IsActiveAndEmpty && !exit.DenyFallingTo && !exit.IsBonusLocked()
        && IsFreeToFall(entry) && !entry.Content!.IsBigObject;

    /// <summary>Whether a fall pass would start to move the object that rests in the cell.</summary>
    public bool CanFall(Cell cell)
    {
        if (!IsFreeToFall(cell))
            return false;
        if (cell.Content!.IsBigObject)
            return CheckFallingToBottomCellsForBigObject(cell.Content);

        return cell.GetCellObjectForType(cell.GravitationDirection)!.Teleport is { } teleport && IsAvailableForTeleporting(teleport)
            || (GetStraightTarget(cell) ?? GetDiagonalTarget(cell, Direction.Left) ?? GetDiagonalTarget(cell, Direction.Right)) is not null;
    }

    /// <summary>The free cell one step along gravity, or null. No straight step crosses a wall, a teleport or an exit.</summary>
    public Cell? GetStraightTarget(Cell cell) => GetTarget(cell, cell.GravitationDirection);

    /// <summary>
    /// The free cell diagonally below on the relative left or right, or null. A slide never takes the place of a falling column,
    /// and no object slides out of one cell twice in a turn: where streams bend or teleport, that could go on forever.
    /// </summary>
    public Cell? GetDiagonalTarget(Cell cell, Direction side)
    {
        if (Gravity.GetDiagonalFallToCell(cell, side) is not { } target || !IsAvailableForFalling(target) || target.DenyDiagonalFallingTo)
            return null;

        var up = GravitationManager.GetRevertDirection(cell.GravitationDirection);
        var isRefused = target.GravitationDirection == up
            || cell.Content?.FallModule.HasSlidFrom(cell) == true
            || ClimbsToSlideBack(cell, target)
            || Gravity.TryFallDiagonalIntoAdjacentPart(cell.X, cell.Y, cell.GravitationDirection)
            || BompedToDiagonalObstacle(cell, target)
            || RaycastVerticalFall(Gravity.GetCloseCell(cell, side), up)
            || RaycastVerticalFall(Gravity.GetPreviousCell(target), up);
        return isRefused ? null : target;
    }

    /// <summary>Where two streams meet, each of two cells may lie diagonally below the other. Only the slide downwards is taken.</summary>
    bool ClimbsToSlideBack(Cell cell, Cell target) =>
        target.Y > cell.Y
        && (Gravity.GetDiagonalFallToCell(target, Direction.Left) == cell || Gravity.GetDiagonalFallToCell(target, Direction.Right) == cell);

    /// <summary>Whether a whole row of free cells, divided by no border object, lies below a big object.</summary>
    public bool CheckFallingToBottomCellsForBigObject(BoardObject content)
    {
        var direction = content.BigObjectComponent!.FallDirection;
        Cell? previous = null;
        foreach (var bottom in content.BigObjectComponent.BigObjectBottomCells)
        {
            if (GetTarget(bottom, direction) is not { } below || previous is not null && AreDivided(previous, below))
                return false;
            previous = below;
        }
        return previous is not null;
    }

    static bool IsAvailableForFalling(Cell target) => target.IsContentNull && target.IsActiveAndNotSpawner && !target.DenyFallingTo;

    static bool AreDivided(Cell cell, Cell neighbor) =>
        cell.GetCellObjectForType(DirectionExtensions.Along(new Vector2Int(neighbor.X - cell.X, neighbor.Y - cell.Y)))?.BorderObject is not null;

    static bool HasWall(Cell cell, Direction side) => cell.GetCellObjectForType(side)?.Wall is not null;

    /// <summary>The free cell beside this one that no border object shuts off, or null.</summary>
    Cell? GetTarget(Cell cell, Direction direction) =>
        board.GetCellNeighbor(cell, direction) is { } target
        && IsAvailableForFalling(target)
        && cell.GetCellObjectForType(direction)!.BorderObject is null
            ? target
            : null;

    /// <summary>Whether walls cross both ways around the corner that the two cells share.</summary>
    static bool BompedToDiagonalObstacle(Cell source, Cell target)
    {
        var horizontal = target.X > source.X ? Direction.Right : Direction.Left;
        var vertical = target.Y > source.Y ? Direction.Up : Direction.Down;
        return (HasWall(source, horizontal) || HasWall(target, GravitationManager.GetRevertDirection(vertical)))
            && (HasWall(source, vertical) || HasWall(target, GravitationManager.GetRevertDirection(horizontal)));
    }

    /// <summary>Whether a filled cell is about to give way or to send its object on.</summary>
    static bool IsAboutToMove(Cell cell, BoardObject content) =>
        content.DestroyingType != DestroyingType.None
        || content.MoveModule.IsBusy && !cell.DenyContentToBeMoved
        || !cell.DenyContentToBeFalling && (content.FallModule.IsFalling || content.FallModule.IsContinuedFallDenied);

    /// <summary>Whether something is about to come down the stream that runs through a cell. Walls count on the given side.</summary>
    bool RaycastVerticalFall(Cell? cell, Direction up)
    {
        for (var depth = 0; depth <= MaxRaycastDepth; depth++)
        {
            if (cell is not { IsActive: true })
                return false;
            if (cell.Spawner is not null)
                return true;
            if (cell.Content is { } content)
                return IsAboutToMove(cell, content);
            if (!Gravity.IsBoardEndForFallingNotReached(cell.X, cell.Y, cell.GravitationDirection, isRaycast: true))
                return false;
            if (Gravity.GetPreviousCell(cell) is not { } previous || HasWall(cell, up))
                return false;
            if (cell.DenyFallingTo || cell.DenyDiagonalFallingTo)
                return previous.Content is not { IsBigObject: true } || previous.DenyContentToBeFalling;

            cell = previous;
        }
        return true;
    }
}
