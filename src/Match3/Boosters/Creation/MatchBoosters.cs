namespace Modules.Match3;

/// <summary>Chooses the cell in which a match leaves its booster, and the way in which the booster gets there.</summary>
sealed class MatchBoosters(Board board, BoostersManager manager)
{
    /// <summary>Returns true if the booster was made or is on its way. A match of only boosters fires first, and returns false.</summary>
    public bool TryCreateBooster(
        List<BoardObject> match, int anchor, ObjectType kind, Cell? inputCell, int damageId, bool fromTargets, Action? fireSwappedBooster)
    {
        if (ChooseCell(match, anchor, inputCell, fromTargets) is not { } cell)
        {
            MakeAfterFiring(match, anchor, kind, inputCell);
            return false;
        }

        var color = cell.Content?.Color ?? ObjectColor.None;
        if (fromTargets)
            MakeAtOnce(cell, kind, color, fireSwappedBooster);
        else
            new BoosterAssembly(board, cell, kind, color, damageId).Start(match);
        return true;
    }

    static Cell? AnchorCell(List<BoardObject> match, int anchor) => match.ElementAtOrDefault(anchor)?.Cell;

    static List<Cell> CellsOf(List<BoardObject> match, bool boosters) =>
        [.. match.Where(member => member.IsBooster == boosters).Select(member => member.Cell).OfType<Cell>()];

    /// <summary>A bomb stays for its second blast, and so does a piece whose layer took the hit.</summary>
    static bool MakesRoom(Cell cell, List<BoardObject> match) =>
        cell.Content is not { } content || content.ObjectType != ObjectType.Bomb && match.Contains(content);

    /// <summary>The cell where the player's piece arrived, else that of a member; null when every member is a booster.</summary>
    Cell? ChooseCell(List<BoardObject> match, int anchor, Cell? inputCell, bool fromTargets)
    {
        if (inputCell is not null && MakesRoom(inputCell, match))
            return inputCell;

        var plainCells = CellsOf(match, boosters: false);
        if (plainCells.Count == 0)
            return null;

        // With goals the cell is taken before its content is hit, and a booster without a cell could not fire.
        var anchorCell = AnchorCell(match, anchor);
        return anchorCell is null || fromTargets && !plainCells.Contains(anchorCell) ? manager.Random.GetRandomObjectFrom(plainCells) : anchorCell;
    }

    void MakeAfterFiring(List<BoardObject> match, int anchor, ObjectType kind, Cell? inputCell)
    {
        var cell = BoostersManager.IsCellContentBooster(inputCell)
            ? inputCell
            : AnchorCell(match, anchor) ?? manager.Random.GetRandomObjectFrom(CellsOf(match, boosters: true));
        if (cell?.Content is { } booster)
            manager.Pending.Add(cell, kind, booster.Color);
    }

    /// <summary>The replaced member stays alive for the goals. The lock keeps a spawner from filling the cell in between.</summary>
    void MakeAtOnce(Cell cell, ObjectType kind, ObjectColor color, Action? fireSwappedBooster)
    {
        cell.LockFalling(manager);
        fireSwappedBooster?.Invoke();
        manager.CreateBooster(cell, kind, color, appearAnimation: true);
        cell.UnLockFalling(manager);
    }
}
