using Engine;
using Modules.Match3;
using Quenlith.Match3;

namespace Stage.Bot;

/// <summary>Picks start boosters and tool uses at random, from a generator of its own.</summary>
sealed class ToolChoice(int seed)
{
    const float StartBoosterChance = 0.6f;
    const float ToolChance = 0.2f;

    readonly System.Random random = new(seed);

    internal List<InitialBoosterType> ChooseStartBoosters() => [.. DirectLevel.StartBoosters.Where(_ => random.NextSingle() < StartBoosterChance)];

    /// <summary>The cells that a tool may strike.</summary>
    internal static List<Cell> FindTargets(Board board, InLevelBoostersInfo tool) =>
        board.Cells(isLevelPart: true).ToList().FindAll(cell => board.BoostersManager.IsInLevelBoosterSuitable(tool, cell.X, cell.Y));

    /// <summary>A tool and a cell that it may strike; null when the bot is to make a move.</summary>
    internal (InLevelBoosterType Tool, Vector2Int Cell)? ChooseUse(Board board)
    {
        if (random.NextSingle() >= ToolChance)
            return null;

        var boosters = board.BoostersManager;
        var tool = boosters.inLvlBoosters[random.Next(boosters.inLvlBoosters.Count)];
        var cells = FindTargets(board, tool);
        if (cells.Count == 0)
            return null;

        var chosen = cells[random.Next(cells.Count)];
        return (tool.type, new Vector2Int(chosen.X, chosen.Y));
    }
}
