using System.Diagnostics.CodeAnalysis;
using Engine;
using Modules.Match3.PatternCache;

namespace Modules.Match3;

/// <summary>
/// A shape that clears pieces, or one that is a single swap away from doing so. Cells are offsets from an anchor,
/// x to the right and y upwards; a quarter turn runs counter-clockwise.
/// </summary>
public class MatchPattern : Asset
{
    public const int MaskWidth = 2;

    /// <summary>One column a cell: its x in row 0, its y in row 1.</summary>
    public int[,] patternShiftMask = new int[MaskWidth, 7];

    /// <summary>The higher wins where found matches overlap.</summary>
    public int priority;

    /// <summary>The quarter turns in which the pattern is tried.</summary>
    public int availableRotationsCount;

    public MatchType verticalPatternType;
    public MatchType horizontalPatternType;

    /// <summary>The cell of the mask that may take the match's booster, -1 for none.</summary>
    public int boosterCreationAnchorShiftId = -1;

    /// <summary>In a possible move, the cell that the moving piece comes to.</summary>
    public Vector2Int patternMatchPoint;

    /// <summary>In a possible move, the cell that it comes from.</summary>
    public Vector2Int patternMovePoint;

    public bool isPossiblePattern;

    readonly List<BoardObject> matchedObjects = [];
    int[]? workingCopy;
    bool allowRotation = true;
    Direction currentDirection = Direction.Horizontal;
    MatchType currentPatternType;
    Vector2Int currentMatchPoint;
    Vector2Int currentMovePoint;

    public int Priority => priority;

    /// <summary>The number of cells; set when the working copy is created.</summary>
    public int MaskHeight { get; private set; }

    public int BoosterCreationAnchorShiftId => boosterCreationAnchorShiftId;

    public int AvailableRotationsCount => availableRotationsCount;

    /// <summary>False for a copy that keeps the orientation it was turned to.</summary>
    public bool AllowRotation
    {
        get => allowRotation;
        set
        {
            if (allowRotation == value)
                return;
            allowRotation = value;
            Reset();
        }
    }

    /// <summary>The kind of match in the current orientation.</summary>
    public MatchType CurrentPatternType => currentPatternType;

    public Vector2Int CurrentMatchPoint => currentMatchPoint;

    public Vector2Int CurrentMovePoint => currentMovePoint;

    /// <summary>The offsets in an orientation drawn from the level's stream: x0, y0, x1, y1 and so on.</summary>
    public int[] RandomRotatedShiftVector
    {
        get
        {
            ResetWorkingCopy();
            RotateVectorLeftTimes(Match3LevelsManager.Instance.RandomRange(0, availableRotationsCount));
            return [.. workingCopy!];
        }
    }

    /// <summary>Returns to the first orientation, if the pattern may rotate.</summary>
    public void Reset()
    {
        if (!allowRotation)
            return;

        currentDirection = Direction.Horizontal;
        currentPatternType = horizontalPatternType;
        currentMatchPoint = patternMatchPoint;
        currentMovePoint = patternMovePoint;
        ResetWorkingCopy();
    }

    public void ResetWorkingCopy()
    {
        if (workingCopy is null)
        {
            MaskHeight = patternShiftMask.GetLength(1);
            workingCopy = new int[MaskHeight * MaskWidth];
        }

        for (var i = 0; i < MaskHeight; i++)
        {
            workingCopy[i * MaskWidth] = patternShiftMask[0, i];
            workingCopy[i * MaskWidth + 1] = patternShiftMask[1, i];
        }
    }

    public void RotateVectorLeft()
    {
        for (var i = 0; i < workingCopy!.Length; i += MaskWidth)
            (workingCopy[i], workingCopy[i + 1]) = (-workingCopy[i + 1], workingCopy[i]);
        currentMatchPoint = new Vector2Int(-currentMatchPoint.y, currentMatchPoint.x);
        currentMovePoint = new Vector2Int(-currentMovePoint.y, currentMovePoint.x);

        (currentDirection, currentPatternType) = currentDirection switch
        {
            Direction.Horizontal => (Direction.Vertical, verticalPatternType),
            Direction.Vertical => (Direction.Horizontal, horizontalPatternType),
            _ => (currentDirection, currentPatternType),
        };
    }

    public void RotateVectorLeftTimes(int count)
    {
        for (var i = 0; i < count; i++)
            RotateVectorLeft();
    }

    /// <summary>Where cell i of the pattern lies when the anchor lies at x, y.</summary>
    public void GetShifts(int x, int y, int i, out int xShifted, out int yShifted)
    {
        xShifted = x + workingCopy![i * MaskWidth];
        yShifted = y + workingCopy[i * MaskWidth + 1];
    }

    /// <summary>Appends one match for each orientation in which the pattern lies at the anchor.</summary>
    public void CheckExistPatterns(int x, int y, Board board, List<MatchInfo> matchInfos, CacheRegistry cacheRegistry)
    {
        var cacheProxy = cacheRegistry[GetType()];
        Reset();
        for (var turns = 0; turns < OrientationsToTest; turns++)
        {
            CheckRotatedPattern(x, y, board, matchInfos, cacheProxy);
            TurnIfAllowed();
        }
    }

    /// <summary>Whether the pattern lies at the anchor in some orientation.</summary>
    public bool DoesPatternExist(int x, int y, Board board, CacheRegistry cacheRegistry)
    {
        var cacheProxy = cacheRegistry[GetType()];
        Reset();
        for (var turns = 0; turns < OrientationsToTest; turns++)
        {
            if (DoesRotatedPatternExist(x, y, board, cacheProxy))
                return true;
            TurnIfAllowed();
        }
        return false;
    }

    /// <summary>Whether the pattern can be planted inside the region with its anchor on the cell, and with which offsets.</summary>
    public bool CanFitPattern(Cell startCell, List<Cell> regionCells, Board board, [NotNullWhen(true)] out int[]? turningVector)
    {
        turningVector = null;
        if (horizontalPatternType == MatchType.BoostersMerge || verticalPatternType == MatchType.BoostersMerge)
            return false;

        Reset();
        for (var turns = 0; turns < OrientationsToTest; turns++)
        {
            if (CanFitRotatedPattern(startCell.X, startCell.Y, regionCells, board))
            {
                turningVector = [.. workingCopy!];
                return true;
            }
            TurnIfAllowed();
        }
        return false;
    }

    /// <summary>Whether the cell holds a piece at rest that may take part in a match.</summary>
    public static bool IsCellContentSuitable(Cell cell) => IsBaseCellSuitable(cell, cell.Content) && !cell.DenyContentMatching;

    /// <summary>Whether the cell is playable and its content is at rest, unclaimed and not on its way out.</summary>
    public static bool IsBaseCellSuitable(Cell cell, BoardObject? content) =>
        cell.IsActiveAndNotSpawner
        && content is { FallModule.IsActive: false, DestroyingType: DestroyingType.None, IsMatching: false }
        && !cell.IsBonusLocked();

    /// <summary>Whether the piece that a move only swaps away is free to go.</summary>
    public static bool IsExcessCellSuitable(Cell cell, BoardObject? content) => IsBaseCellSuitable(cell, content);

    public static bool IsCellInLevelPart(int x, int y, Board board) => board.IsCellInLevelPart(x, y);

    /// <summary>Whether one end of a swap can move. The piece that is only swapped away (the excess one) need not be matchable.</summary>
    public static bool IsMatchPointSuitable(int x, int y, Vector2Int offsetVector, Board board, bool isExcess)
    {
        if (!IsCellInLevelPart(x + offsetVector.x, y + offsetVector.y, board))
            return false;

        var cell = board[x + offsetVector.x, y + offsetVector.y];
        return !cell.DenyContentToBeMoved && (isExcess ? IsExcessCellSuitable(cell, cell.Content) : IsCellContentSuitable(cell));
    }

    /// <summary>Whether the swap of a possible move can be made: both pieces can move and nothing stands on the edge between them.</summary>
    public bool IsMoveAndMatchPointsSuitable(int x, int y, Board board) =>
        IsMatchPointSuitable(x, y, currentMatchPoint, board, isExcess: true)
        && IsMatchPointSuitable(x, y, currentMovePoint, board, isExcess: false)
        && !IsEdgeBlocked(CellAt(x, y, currentMatchPoint, board), CellAt(x, y, currentMovePoint, board));

    public bool IsPatternCellsInLevelPart(int x, int y, Board board)
    {
        var start = board.PartStartCellCoordinates;
        var end = board.PartEndCellCoordinates;
        for (var i = 0; i < MaskHeight; i++)
        {
            GetShifts(x, y, i, out var cellX, out var cellY);
            if (cellX < start.x || cellX > end.x || cellY < start.y || cellY > end.y)
                return false;
        }
        return true;
    }

    public bool CheckAnchorCell(CellCache cache) =>
        currentPatternType == MatchType.BoostersMerge && cache.GetIsContentBooster(this)
        || cache.GetIsContentSuitable() && cache.Cell.Content!.ColorModule.Enabled;

    public CellCache GetShiftedCache(CacheProxy cacheProxy, int x, int y, int i)
    {
        GetShifts(x, y, i, out var cellX, out var cellY);
        return cacheProxy[cellX, cellY];
    }

    /// <summary>What counts as a booster for this class of pattern.</summary>
    public virtual bool IsCellContentBooster(Cell cell) => cell.Content is { IsBooster: true };

    protected virtual void CheckRotatedPattern(int x, int y, Board board, List<MatchInfo> matchInfos, CacheProxy cacheProxy)
    {
        if (AreAllCellsFitting(x, y, board, cacheProxy))
            ApplyCheckPatternResult(x, y, board, matchInfos, cacheProxy);
    }

    protected virtual bool DoesRotatedPatternExist(int x, int y, Board board, CacheProxy cacheProxy) =>
        AreAllCellsFitting(x, y, board, cacheProxy)
        && (!isPossiblePattern && currentPatternType != MatchType.BoostersMerge || IsMoveAndMatchPointsSuitable(x, y, board));

    /// <summary>Records a placement whose cells all passed, unless it is a move that cannot be made.</summary>
    protected void ApplyCheckPatternResult(int x, int y, Board board, List<MatchInfo> matchInfos, CacheProxy cacheProxy)
    {
        if (isPossiblePattern && !IsMoveAndMatchPointsSuitable(x, y, board))
            return;

        for (var i = 0; i < MaskHeight; i++)
            AddToMatchedObjects(GetShiftedCache(cacheProxy, x, y, i));

        var replacingObject = isPossiblePattern ? CellAt(x, y, currentMatchPoint, board).Content : null;
        var matchPartObject = isPossiblePattern ? CellAt(x, y, currentMovePoint, board).Content : null;
        matchInfos.Add(new MatchInfo(currentPatternType, matchedObjects, priority, replacingObject, matchPartObject, boosterCreationAnchorShiftId));
        matchedObjects.Clear();
    }

    /// <summary>A swap is refused across any border object, so none of them may be offered as a move.</summary>
    static bool IsEdgeBlocked(Cell a, Cell b) =>
        IsSharedBorder(a.LeftCellObject, b.RightCellObject) || IsSharedBorder(a.RightCellObject, b.LeftCellObject)
        || IsSharedBorder(a.TopCellObject, b.BottomCellObject) || IsSharedBorder(a.BottomCellObject, b.TopCellObject);

    static bool IsSharedBorder(CellObject edge, CellObject other) => edge == other && edge.BorderObject is not null;

    static Cell CellAt(int x, int y, Vector2Int offset, Board board) => board[x + offset.x, y + offset.y];

    int OrientationsToTest => allowRotation ? availableRotationsCount : Math.Min(availableRotationsCount, 1);

    void TurnIfAllowed()
    {
        if (allowRotation)
            RotateVectorLeft();
    }

    bool AreAllCellsFitting(int x, int y, Board board, CacheProxy cacheProxy)
    {
        var anchor = cacheProxy[x, y];
        for (var i = MaskHeight - 1; i >= 0; i--)
        {
            GetShifts(x, y, i, out var cellX, out var cellY);
            if (!board.IsCellInLevelPart(cellX, cellY))
                return false;

            var cache = cacheProxy[cellX, cellY];
            var fits = currentPatternType == MatchType.BoostersMerge
                ? cache.GetIsContentBooster(this)
                : CellCache.IsSameColors(this, anchor, cache) && cache.GetIsContentSuitable();
            if (!fits)
                return false;
        }
        return CheckAnchorCell(anchor);
    }

    void AddToMatchedObjects(CellCache cache)
    {
        if (!matchedObjects.Contains(cache.Cell.Content!))
            matchedObjects.Add(cache.Cell.Content!);
    }

    bool CanFitRotatedPattern(int x, int y, List<Cell> regionCells, Board board)
    {
        if (!IsPatternCellsInLevelPart(x, y, board) || !IsMoveAndMatchPointsSuitable(x, y, board))
            return false;

        for (var i = 0; i < MaskHeight; i++)
        {
            GetShifts(x, y, i, out var cellX, out var cellY);
            if (!regionCells.Contains(board[cellX, cellY]))
                return false;
        }
        return regionCells.Contains(CellAt(x, y, currentMatchPoint, board)) && regionCells.Contains(CellAt(x, y, currentMovePoint, board));
    }
}
