using Engine;

namespace Modules.Match3;

/// <summary>
/// Knows the board's streams of gravity, which may bend from cell to cell and jump through teleports. Directions called
/// relative are seen along a cell's gravity: Down is with it, Up against it.
/// </summary>
public class GravitationManager : BoardManager
{
    /// <summary>The coordinates that mean "no cell".</summary>
    public static readonly Vector2Int Nowhere = new(-1, -1);

    /// <summary>Seconds of quiet between two sets of gravity waves.</summary>
    public float delayBetweenWaves = 20;

    /// <summary>Seconds that a wave needs from one cell to the next.</summary>
    public float delayBetweenCells = 0.1f;

    GravityWaves waves = null!;
    bool isCustomGravitation;
    bool isWavesTimeInitialized;
    float currentWaveDowntimer;

    /// <summary>The spawners' cells, where streams start.</summary>
    public List<Cell> StartGravitationCells { get; } = [];

    /// <summary>Whether a set of waves is running. A reshuffle waits for it to end.</summary>
    public bool AreWaveRoutinesActive => waves.IsRunning;

    public static Direction GetRevertDirection(Direction direction) => direction.Opposite();

    public static Vector2Int GetVectorFromDirection(Direction direction) => direction.ToStep();

    /// <summary>The cell's edge on a relative side.</summary>
    public static CellObject? GetBompCellObject(Cell cell, Direction direction) =>
        cell.GetCellObjectForType(ToAbsolute(cell.GravitationDirection, direction));

    /// <summary>Call after the spawn manager's set-up.</summary>
    public void Init()
    {
        StartGravitationCells.Clear();
        StartGravitationCells.AddRange(board.SpawnManager.Spawners.Select(spawner => spawner.Cell));
        isCustomGravitation = board.Cells().Any(cell => cell.GravitationDirection != Direction.Down);
    }

    /// <summary>Lets the first waves start, on boards where not everything falls down.</summary>
    public void WavesTimeInit()
    {
        currentWaveDowntimer = 0;
        isWavesTimeInitialized = isCustomGravitation;
    }

    public bool AllowToStartOrContinueGravitationWaves() => !board.MatchManager.IsShufflingActive;

    /// <summary>The cell that this one's objects fall into, through a teleport if there is one. It may be inactive.</summary>
    public Cell? GetNextCell(Cell cell) =>
        cell.GetCellObjectForType(cell.GravitationDirection)?.Teleport is { TeleportType: TeleportType.In, PairTeleport: { } exit }
            ? exit.DependentCell
            : GetNeighbor(cell, cell.GravitationDirection);

    public Vector2Int GetNextCellCoordinates(Cell cell) => CoordinatesOf(GetNextCell(cell));

    /// <summary>The cell that feeds this one: a teleport's entry, or else the first neighbour whose gravity points here.</summary>
    public Cell? GetPreviousCell(Cell cell) =>
        EntryBehind(cell.RightCellObject) ?? EntryBehind(cell.TopCellObject) ?? EntryBehind(cell.BottomCellObject) ?? EntryBehind(cell.LeftCellObject)
        ?? FeederOn(cell, Direction.Left) ?? FeederOn(cell, Direction.Right) ?? FeederOn(cell, Direction.Down) ?? FeederOn(cell, Direction.Up);

    public Vector2Int GetPreviousCellCoordinates(Cell cell) => CoordinatesOf(GetPreviousCell(cell));

    /// <summary>Whether the board goes on one step from x, y in the direction.</summary>
    public bool IsCellFallingActive(int x, int y, Direction direction)
    {
        var step = GetVectorFromDirection(direction);
        return step != Vector2Int.Zero && board.IsCorrectCellId(x + step.x, y + step.y);
    }

    /// <summary>Whether a walk against the direction is still on the board at x, y or, for a raycast, one step further.</summary>
    public bool IsBoardEndForFallingNotReached(int x, int y, Direction direction, bool isRaycast)
    {
        var lookAhead = isRaycast ? 1 : 0;
        return direction switch
        {
            Direction.Left => x + lookAhead < board.Width,
            Direction.Up => y - lookAhead >= 0,
            Direction.Right => x - lookAhead >= 0,
            Direction.Down => y + lookAhead < board.Height,
            _ => false,
        };
    }

    public bool IsAdjacentCellExists(int x, int y, Direction direction) => GetCloseCell(board[x, y], direction) is not null;

    /// <summary>The neighbour on a relative side; null beyond the board.</summary>
    public Cell? GetCloseCell(Cell cell, Direction direction) => GetNeighbor(cell, ToAbsolute(cell.GravitationDirection, direction));

    /// <summary>The cell one step along gravity and one to the relative left or right; null beyond the board.</summary>
    public Cell? GetDiagonalFallToCell(Cell cell, Direction direction)
    {
        var gravity = cell.GravitationDirection;
        return GetCellAt(cell, GetVectorFromDirection(gravity) + GetVectorFromDirection(ToAbsolute(gravity, direction)));
    }

    /// <summary>Whether slides out of x, y are refused because it lies at the edge of the part that faces the next part.</summary>
    public bool TryFallDiagonalIntoAdjacentPart(int x, int y, Direction cellDirection) => (board.PartsMoveDirection, cellDirection) switch
    {
        (Direction.Left, Direction.Down or Direction.Up) => x <= board.PartStartCellCoordinates.x,
        (Direction.Right, Direction.Down or Direction.Up) => x >= board.PartEndCellCoordinates.x,
        (Direction.Up, Direction.Left or Direction.Right) => y >= board.PartEndCellCoordinates.y,
        (Direction.Down, Direction.Left or Direction.Right) => y <= board.PartStartCellCoordinates.y,
        _ => false,
    };

    protected override void OnCreated()
    {
        base.OnCreated();
        waves = new GravityWaves(board, this);
    }

    protected override void OnFrame(float deltaTime)
    {
        if (!isWavesTimeInitialized || waves.IsRunning)
            return;

        currentWaveDowntimer -= deltaTime;
        if (currentWaveDowntimer > 0 || !AllowToStartOrContinueGravitationWaves())
            return;

        waves.StartGravitationWaves();
        currentWaveDowntimer = delayBetweenWaves;
    }

    protected override void OnDestroyed()
    {
        waves.DestroyEffects();
        base.OnDestroyed();
    }

    static Direction ToAbsolute(Direction gravity, Direction relative) => relative switch
    {
        Direction.Down => gravity,
        Direction.Up => GetRevertDirection(gravity),
        Direction.Left => LeftOf(gravity),
        Direction.Right => GetRevertDirection(LeftOf(gravity)),
        _ => Direction.None,
    };

    static Direction LeftOf(Direction gravity) => gravity switch
    {
        Direction.Down => Direction.Left,
        Direction.Left => Direction.Down,
        Direction.Up => Direction.Right,
        Direction.Right => Direction.Up,
        _ => Direction.None,
    };

    static Vector2Int CoordinatesOf(Cell? cell) => cell is null ? Nowhere : new Vector2Int(cell.X, cell.Y);

    static Cell? EntryBehind(CellObject edge) =>
        edge.Teleport is { TeleportType: TeleportType.Out, PairTeleport: { } entry } ? entry.DependentCell : null;

    Cell? FeederOn(Cell cell, Direction side) =>
        GetNeighbor(cell, side) is { } neighbor && neighbor.GravitationDirection == GetRevertDirection(side) ? neighbor : null;

    Cell? GetNeighbor(Cell cell, Direction direction) => GetCellAt(cell, GetVectorFromDirection(direction));

    Cell? GetCellAt(Cell cell, Vector2Int step) =>
        step != Vector2Int.Zero && board.IsCorrectCellId(cell.X + step.x, cell.Y + step.y) ? board[cell.X + step.x, cell.Y + step.y] : null;
}
