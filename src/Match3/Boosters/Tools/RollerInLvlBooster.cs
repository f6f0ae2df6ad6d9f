using Engine;

namespace Modules.Match3;

/// <summary>The rollers: they roll from a cell along its row and its column, a cell at each step, and carry carpet along.</summary>
public sealed class RollerInLvlBooster : BoardObjectLogic, IEntityLocker
{
    /// <summary>Seconds that the rollers take for <see cref="Offset"/>.</summary>
    public const float AnimationLength = 1.12f;

    /// <summary>World units that the rollers' animation covers.</summary>
    public const float Offset = 1740;

    static readonly Direction[] arms = [Direction.Up, Direction.Down, Direction.Right, Direction.Left];

    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded) =>
        board.StartRoutine(DestroyLines(board, new Vector2Int(x, y), damageInfo ?? DamageInfo.From(board[x, y].Content), isCarpetNeeded));

    public override BoardObjectLogic Clone() => new RollerInLvlBooster();

    static int StepsToFarthestEdge(Board board, Vector2Int center)
    {
        var toStart = center - board.PartStartCellCoordinates;
        var toEnd = board.PartEndCellCoordinates - center;
        return Math.Max(Math.Max(toStart.x, toStart.y), Math.Max(toEnd.x, toEnd.y));
    }

    /// <summary>Strikes a cell, and tells whether the arm carries carpet from there on.</summary>
    static bool Strike(Board board, Vector2Int coords, DamageInfo damage, bool carriesCarpet)
    {
        if (!board.IsCellInLevelPart(coords.x, coords.y))
            return carriesCarpet;

        carriesCarpet |= BaseRocket.CheckIsCarpetTransportable(board[coords], checkAsBigObjectLaunch: false);
        DamageCell(board, board[coords], damage, carriesCarpet);
        return carriesCarpet;
    }

    IEnumerator<Wait> DestroyLines(Board board, Vector2Int center, DamageInfo damage, bool isCarpetNeeded)
    {
        var cells = board.Cells(isLevelPart: true).ToList().FindAll(cell => cell.X == center.x || cell.Y == center.y);
        var pinned = Pin(cells);
        var steps = StepsToFarthestEdge(board, center);
        var stepSeconds = AnimationLength * Cell.Size / Offset * board.Transform.LocalScale.X;

        var startsWithCarpet = Strike(board, center, damage, isCarpetNeeded);
        var carriesCarpet = arms.ToDictionary(arm => arm, _ => startsWithCarpet);
        damage.isCrackerExecutable = true;
        for (var step = 1; step <= steps; step++)
        {
            foreach (var arm in arms)
            {
                damage.direction = arm | arm.Opposite();
                carriesCarpet[arm] = Strike(board, center + arm.ToStep() * step, damage, carriesCarpet[arm]);
            }
            yield return Wait.For(stepSeconds);
        }

        Release(cells, pinned);
        board.ProcessTurn();
    }

    /// <summary>Nothing falls into or out of the lines. The objects are remembered, as they may be swapped elsewhere meanwhile.</summary>
    List<BoardObject> Pin(List<Cell> cells)
    {
        var pinned = new List<BoardObject>();
        foreach (var cell in cells)
        {
            cell.LockFalling(this);
            if (cell.Content is not { } content || cell.IsBonusLocked())
                continue;

            content.FallModule.IsContinuedFallDenied = true;
            pinned.Add(content);
        }
        return pinned;
    }

    void Release(List<Cell> cells, List<BoardObject> pinned)
    {
        foreach (var content in pinned)
            content.FallModule.IsContinuedFallDenied = false;
        foreach (var cell in cells)
            cell.UnLockFalling(this);
    }
}
