using Engine;

namespace Modules.Match3.Checks;

/// <summary>The location of a finding in a level: as readable text, and as the path of the member in its file.</summary>
public readonly record struct LevelPlace(string Name, string Path)
{
    public static readonly LevelPlace Level = new("level", "");

    public static LevelPlace Goal(int index) => new($"goal {index}", $"Targets[{index}]");

    public static LevelPlace Part(int index) => new($"part {index}", $"LevelParts[{index}]");

    public static LevelPlace Cell(Vector2Int cell, int width) =>
        new($"cell {cell.x},{cell.y}", $"Board.Cells[{cell.x + cell.y * width}]");

    public override string ToString() => Name;
}
