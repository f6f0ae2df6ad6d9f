using System.Numerics;
using Engine;

namespace Modules.Match3;

/// <summary>
/// One projectile that flies from a cell to the edge of the level part, a cell at each step, and damages what it reaches. Nothing
/// falls into the cell that it is in or the one that it flies to. An instance is launched once.
/// </summary>
public class BaseRocket(Direction direction) : BoardObjectLogic
{
    /// <summary>Board units by which the visible projectile trails the cell that it has reached.</summary>
    public const float VisualMovementShift = 96;

    /// <summary>Seconds for one cell.</summary>
    public const float FlyDuration = 0.06f;

    /// <summary>Seconds of the last flight, off the edge.</summary>
    public const float EndBoardFlyDuration = 0.6f;

    const float EndBoardFlyDistance = 1280;
    const float FlightDepth = -20;

    Board board = null!;
    DamageInfo source = null!;
    DestroyObstacle destroyObstacle = null!;
    IEntityLocker locker = null!;
    BoosterObject? rocketPart;
    bool carriesCarpet;

    public BaseRocket() : this(Direction.None) { }

    /// <summary>Destroys what the projectile meets in a filled cell.</summary>
    public delegate void DestroyObstacle(
        Board board, Cell cell, float delayToDestroy, DamageInfo damageSource, bool isCarpetNeeded, Action? destroyCallback);

    /// <summary>Makes the visible projectile in its start cell.</summary>
    public delegate BoosterObject CreateDestructionParticle(Cell cell, ObjectColor objectColor, Direction direction, Vector3 localScale);

    Vector3 Heading => new(direction.ToStep().x, direction.ToStep().y, 0);

    /// <summary>Whether the next cell in the direction lies in the current level part.</summary>
    public static bool CanDoNextMove(Direction direction, int x, int y, Board board) => direction switch
    {
        Direction.Left => x > board.PartStartCellCoordinates.x,
        Direction.Up => y < board.PartEndCellCoordinates.y,
        Direction.Right => x < board.PartEndCellCoordinates.x,
        Direction.Down => y > board.PartStartCellCoordinates.y,
        _ => false,
    };

    /// <summary>The colour of the damage, else of the cell's content, else one that is on the board.</summary>
    public static ObjectColor GetObjectColor(Board board, DamageInfo damageSource, int x, int y) =>
        damageSource.color != ObjectColor.None ? damageSource.color
        : board[x, y].Content is { Color: not ObjectColor.None and var color } ? color
        : board.GetRandomOnBoardColor(isLevelPart: true);

    /// <summary>Visits the cells from (x, y) to the edge of the level part, in ascending order of their coordinates.</summary>
    public static void ForeachAffectedCells(Direction direction, int x, int y, Board board, Action<Cell> action)
    {
        var step = direction.ToStep();
        foreach (var cell in board.Cells(isLevelPart: true))
        {
            var offset = new Vector2Int(cell.X - x, cell.Y - y);
            if (offset == step * (Math.Abs(offset.x) + Math.Abs(offset.y)))
                action(cell);
        }
    }

    /// <summary>Whether a line picks up carpet in the cell. A big object that is launched from carpet gets it under all its cells.</summary>
    public static bool CheckIsCarpetTransportable(Cell? cell, bool checkAsBigObjectLaunch)
    {
        if (!checkAsBigObjectLaunch || cell?.Content is not { IsBigObject: true, BigObjectComponent.BigObjectCells: { Count: > 1 } block })
            return cell is not null && HasOpenCarpet(cell);
        if (!block.Exists(HasOpenCarpet))
            return false;

        foreach (var bare in block.FindAll(static part => !ProtectionManager.IsCellOrContentProtectedWith(part, ProtectionType.Carpet)))
            SendCarpetCreationEvent(bare);
        return true;
    }

    /// <summary>Launches the projectile from (x, y). That cell is not damaged, only its walls.</summary>
    public void DestroyLinePart(Board board, DamageInfo damageSource, int x, int y, bool isCarpetNeeded,
        DestroyObstacle destroyObstacle, CreateDestructionParticle createDestructionParticle, IEntityLocker cellLocker)
    {
        this.board = board;
        this.destroyObstacle = destroyObstacle;
        source = damageSource;
        locker = cellLocker;

        var start = board[x, y];
        board.LockBoardDamaging(locker);
        start.LockFalling(locker);
        rocketPart = createDestructionParticle(start, GetObjectColor(board, source, x, y), direction, board.Transform.LocalScale);
        particles.Add(rocketPart.Owner);
        DamageManager.ApplyWallsOnlyDamage(start, source);
        CreateVisualBoosterEffect(start);
        carriesCarpet = isCarpetNeeded || CheckIsCarpetTransportable(source.cell, checkAsBigObjectLaunch: true);
        Leave(start);
    }

    public override void ClearBoosters()
    {
        base.ClearBoosters();
        RemoveRocketPart(immediately: true);
    }

    public override BoardObjectLogic Clone() => new BaseRocket();

    static bool HasOpenCarpet(Cell cell) =>
        cell.Protections.Count == 1
        && ProtectionManager.IsCellOrContentProtectedWith(cell, ProtectionType.Carpet)
        && cell.Content is not { IsAcceptCarpetSpread: false };

    /// <summary>Only a bare object stops a projectile.</summary>
    static bool Stops(Cell cell) => cell.Content is { StopBoosters: true, Protections.Count: 0 } && !cell.HasAboveContentProtection();

    void Leave(Cell cell)
    {
        if (!CanDoNextMove(direction, cell.X, cell.Y, board))
        {
            FlyOffBoard(cell);
            return;
        }

        var next = board.GetCellNeighbor(cell, direction)!;
        next.LockFalling(locker);
        CreateVisualBoosterEffect(next);
        var lag = Heading * (VisualMovementShift * board.Transform.LocalScale.X);
        Move(next.Transform.Position - lag + Vector3.UnitZ * FlightDepth, FlyDuration, () =>
        {
            cell.UnLockFalling(locker);
            Arrive(next);
        });
    }

    /// <summary>The next move starts before the cell is damaged.</summary>
    void Arrive(Cell cell)
    {
        carriesCarpet |= CheckIsCarpetTransportable(cell, checkAsBigObjectLaunch: false);
        var isPlayable = cell.IsActiveAndNotSpawner;
        if (isPlayable && carriesCarpet)
            SendCarpetCreationEvent(cell);

        if (isPlayable && Stops(cell))
        {
            End(cell);
            Visuals.Library.Play(FxType.CrackerExplosion, null, cell.Transform.Position);
        }
        else
        {
            DamageManager.ApplyWallsOnlyDamage(cell, source);
            Leave(cell);
        }

        if (isPlayable && cell.IsActiveAndFilled)
            destroyObstacle(board, cell, 0, source, carriesCarpet, null);
        else if (isPlayable)
            DamageCell(board, cell, source, carriesCarpet, locker);
    }

    /// <summary>The board goes on after the time of one more step, while the projectile is still on its way out of sight.</summary>
    void FlyOffBoard(Cell last)
    {
        CallWithDelay(board, FlyDuration, () => Unlock(last));
        Move(last.Transform.Position + Heading * EndBoardFlyDistance, EndBoardFlyDuration, () => RemoveRocketPart(immediately: false));
    }

    void End(Cell cell)
    {
        Unlock(cell);
        RemoveRocketPart(immediately: false);
    }

    void Unlock(Cell cell)
    {
        cell.UnLockFalling(locker);
        board.UnlockBoardDamaging(locker);
    }

    void Move(Vector3 end, float seconds, Action arrived) => rocketPart?.Run(arrived, end, seconds);

    void RemoveRocketPart(bool immediately)
    {
        if (rocketPart.IsAlive())
            rocketPart.Destroy(immediately);
        rocketPart = null;
    }

    void CreateVisualBoosterEffect(Cell cell)
    {
        if (!source.isApplyBoosterEffect)
            return;

        var isAlongRow = direction is Direction.Left or Direction.Right;
        var wave = source.boosterType switch
        {
            BoosterType.DoubleDRockets => Visuals.Library.GetWaveSettings(BoosterType.DoubleDRockets),
            BoosterType.Bomb => Visuals.Library.GetWaveSettings(BoosterType.BombedRocketsH),
            _ => Visuals.Library.GetWaveSettings(isAlongRow ? ObjectType.HorizontalCracker : ObjectType.VerticalCracker),
        };
        board.BoostersManager.CreateVisualBoosterEffect(wave, cell.X, cell.Y, direction);
    }
}
