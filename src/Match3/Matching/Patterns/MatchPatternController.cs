using Engine;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Holds the shapes of matches and of possible moves, one copy for each orientation, the lowest priority first.</summary>
public class MatchPatternController : Component
{
    public const string PossibleMatchPatternsPath = "PossibleMatchPatterns";
    public const string MatchPatternsPath = "MatchPatterns";

    List<MatchPattern> originalPossibleMatchPatterns = [];
    List<MatchPattern> originalMatchPatterns = [];
    List<MatchPattern>? possibleMatchPatterns;
    List<MatchPattern>? matchPatterns;

    public List<MatchPattern> PossibleMatchPatterns => possibleMatchPatterns ??= InAllOrientations(originalPossibleMatchPatterns);

    public List<MatchPattern> MatchPatterns => matchPatterns ??= InAllOrientations(originalMatchPatterns);

    public void Initialize()
    {
        originalMatchPatterns = Resources.LoadAll<MatchPattern>(MatchPatternsPath);
        originalPossibleMatchPatterns = Resources.LoadAll<MatchPattern>(PossibleMatchPatternsPath);
    }

    /// <summary>Appends one copy of the source for each quarter turn in which it is tried.</summary>
    public void AddPattern(List<MatchPattern> patterns, MatchPattern source)
    {
        for (var turns = 0; turns < source.AvailableRotationsCount; turns++)
        {
            var pattern = source.Copy();
            pattern.Reset();
            pattern.RotateVectorLeftTimes(turns);
            pattern.AllowRotation = false;
            patterns.Add(pattern);
        }
    }

    /// <summary>Plants one possible move among the pieces whose colour the level leaves to chance; false when none fits.</summary>
    public bool TryCreatePattern(SpawnData spawnData, bool replaceRandomColored, Board board)
    {
        if (!replaceRandomColored)
            return false;

        var creator = new RandomObjectPatternCreator(board, spawnData);
        if (!creator.CanDropPattern(PossibleMatchPatterns, out var turningVector, out var startCell, isLevelPart: false))
            return false;

        CreatePattern(turningVector, startCell.X, startCell.Y, creator.BoardObjectData!, board);
        return true;
    }

    /// <summary>Turns the contents of the pattern's cells into the given object.</summary>
    public void CreatePattern(int[] turningVector, int cellX, int cellY, BoardObjectData data, Board board)
    {
        foreach (var offset in ShiftMask.Offsets(turningVector).Distinct())
            board[cellX + offset.x, cellY + offset.y].Content!.Init(data, true);
    }

    /// <summary>Equal priorities stay in the order of their names, so that the same match wins every time.</summary>
    List<MatchPattern> InAllOrientations(List<MatchPattern> originals)
    {
        var patterns = new List<MatchPattern>(originals.Count);
        foreach (var original in originals)
            AddPattern(patterns, original);
        return [.. patterns.OrderBy(pattern => pattern.Priority)];
    }
}
