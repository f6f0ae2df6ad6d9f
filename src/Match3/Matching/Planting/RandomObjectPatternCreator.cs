using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Plants the first move of a level among the pieces whose colour is left to chance, drawing its piece from a spawn table.</summary>
public class RandomObjectPatternCreator(Board board, SpawnData spawnData) : PatternCreator(board)
{
    /// <summary>The piece drawn for the pattern that was tested last.</summary>
    public BoardObjectData? BoardObjectData { get; private set; }

    protected override bool IsCellSuitable(Cell cell) =>
        cell is { IsActiveAndNotSpawner: true, Protections.Count: 0, Content: { ObjectType: ObjectType.RandomColored, Protections.Count: 0 } };

    /// <summary>Draws a piece of a colour that completes nothing around the pattern; false when the table has none.</summary>
    protected override bool IsNeighborCellsSuitable(Cell cell, int[] turningVector)
    {
        CheckMatches(cell, turningVector);
        BoardObjectData = spawnData.GetRandomObjectByChance(null, excludedColors, out var usedDefault)?.ObjectData;
        return !usedDefault;
    }
}
