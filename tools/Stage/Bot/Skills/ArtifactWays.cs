using Modules.Match3;

namespace Stage.Bot;

/// <summary>The gravity paths that lead from a board's artifacts towards their exits.</summary>
sealed class ArtifactWays
{
    /// <summary>No stream of gravity is longer, unless it runs in a circle.</summary>
    const int LongestStream = 100;

    /// <summary>The extra steps that are assumed for an artifact whose path has no exit.</summary>
    const int DetourSteps = 6;

    readonly Board board;
    readonly HashSet<Cell> cells = [];

    internal ArtifactWays(Board board)
    {
        this.board = board;
        foreach (var start in board.Cells(isLevelPart: true))
            if (start.Content is { IsArtifactKind: true })
                cells.UnionWith(StreamFrom(start).Skip(1));
    }

    /// <summary>Whether an artifact still has to fall through the cell.</summary>
    internal bool Contains(Cell cell) => cells.Contains(cell);

    /// <summary>How many steps nearer to an exit a swap brings an artifact; negative when it takes it further away.</summary>
    internal int StepsGained(Cell from, Cell to) => StepsToExit(from) - StepsToExit(to);

    int StepsToExit(Cell start)
    {
        var stream = StreamFrom(start);
        return stream is [.., { IsBottom: true }] ? stream.Count : stream.Count + DetourSteps;
    }

    List<Cell> StreamFrom(Cell start)
    {
        List<Cell> stream = [];
        for (var cell = start; cell is { IsActive: true } && stream.Count < LongestStream; cell = cell.IsBottom ? null : NextOf(cell))
            stream.Add(cell);
        return stream;
    }

    Cell? NextOf(Cell cell) =>
        cell.GetCellObjectForType(cell.GravitationDirection)?.Teleport is { TeleportType: TeleportType.In } entry && entry.DependentCell == cell
            ? entry.PairTeleport?.DependentCell
            : board.GravitationManager.GetNextCell(cell);
}
