using Engine;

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

    int[]? workingCopy;
    bool allowRotation = true;
    Direction currentDirection = Direction.Horizontal;
    MatchType currentPatternType;
    Vector2Int currentMatchPoint;
    Vector2Int currentMovePoint;

    public int Priority => priority;

    /// <summary>The number of cells, known once the working copy is there.</summary>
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

    /// <summary>The kind of match in the present orientation.</summary>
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

    /// <summary>Back to the first orientation, for patterns that may turn.</summary>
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
}
