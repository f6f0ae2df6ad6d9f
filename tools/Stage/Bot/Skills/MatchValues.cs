using Modules.Match3;
using MatchType = Modules.Match3.MatchType;

namespace Stage.Bot;

/// <summary>What a possible match is worth to a player who wants the goals: what it collects, breaks, makes and fires.</summary>
sealed class MatchValues(Board board)
{
    const float PieceWorth = 1;
    const float GoalWorth = 6;
    const float ObstacleWorth = 3;
    const float ArtifactStepWorth = 5;
    const float FiredBoosterWorth = 12;
    const float MergedBoostersWorth = 40;

    /// <summary>No stream of gravity is longer, unless it runs in a circle.</summary>
    const int LongestStream = 100;

    static readonly Direction[] sides = [Direction.Left, Direction.Up, Direction.Right, Direction.Down];

    /// <summary>The cells through which an artifact still has to fall.</summary>
    readonly HashSet<Cell> artifactWays = FindArtifactWays(board);

    /// <summary>The cells that have been counted for the match at hand.</summary>
    readonly HashSet<Cell> counted = [];

    internal float WorthOf(MatchInfo match)
    {
        if (match.matchType == MatchType.BoostersMerge)
            return match.matchedObjects.TrueForAll(member => member.IsBooster) ? MergedBoostersWorth : WorthOfColorBall(match.replacingObject!);

        counted.Clear();
        var worth = WorthOfNewBooster(BoostersManager.GetBoosterType(match.matchType));
        foreach (var member in match.matchedObjects)
        {
            counted.Add(CellAfterSwap(member, match));
            worth += WorthOfMember(member) + WorthOfClearing(CellAfterSwap(member, match));
        }

        foreach (var member in match.matchedObjects)
            foreach (var side in sides)
                if (board.GetCellNeighbor(CellAfterSwap(member, match), side, isLevelPart: true) is { } neighbor && counted.Add(neighbor))
                    worth += WorthOfHitBeside(neighbor);
        return worth;
    }

    static Cell CellAfterSwap(BoardObject member, MatchInfo match) => (member == match.matchPartObject ? match.replacingObject! : member).Cell!;

    static float WorthOfNewBooster(ObjectType booster) => booster switch
    {
        ObjectType.Object => 0,
        ObjectType.ColorBall => 30,
        ObjectType.Bomb => 16,
        _ => 10,
    };

    static HashSet<Cell> FindArtifactWays(Board board)
    {
        HashSet<Cell> ways = [];
        foreach (var start in board.Cells(isLevelPart: true))
        {
            var cell = start.Content is { IsArtifactKind: true } ? start : null;
            for (var step = 0; cell is { IsActive: true } && step < LongestStream; step++)
            {
                ways.Add(cell);
                cell = board.GravitationManager.GetNextCell(cell);
            }
        }
        return ways;
    }

    float WorthOfColorBall(BoardObject piece) =>
        board.Cells(isLevelPart: true).ToList().Where(cell => cell.Content?.Color == piece.Color).Sum(cell => WorthOfMember(cell.Content!));

    float WorthOfMember(BoardObject member) =>
        member.Protections.Count > 0 ? WorthOfLayers(member)
        : member.IsBooster ? FiredBoosterWorth
        : board.TargetManager.IsObjectTarget(member) ? GoalWorth
        : PieceWorth;

    float WorthOfClearing(Cell cell) => WorthOfLayers(cell) + (artifactWays.Contains(cell) ? ArtifactStepWorth : 0);

    /// <summary>A match hits the objects and the covering layers beside it, but neither plain pieces nor what lies below them.</summary>
    float WorthOfHitBeside(Cell cell)
    {
        if (cell.DenyContentMatching && cell.HasAboveContentProtection())
            return WorthOfLayers(cell);
        if (cell.Content is not { } content)
            return 0;
        if (content.Protections.Count > 0)
            return cell.DenyContentMatching ? WorthOfLayers(content) : 0;
        if ((content.DamageType & DamageType.NeighborMatch) == 0)
            return 0;
        return board.TargetManager.IsTargetCell(cell, false, true) ? GoalWorth : ObstacleWorth;
    }

    float WorthOfLayers(ProtectableObject owner) => owner.GetHighestPriorityProtection() switch
    {
        null or { ProtectionType: ProtectionType.Carpet } => 0,
        var layer => Array.Exists(board.TargetManager.LevelProgress, goal => !goal.IsTargetDone && layer.IsTarget(goal)) ? GoalWorth : ObstacleWorth,
    };
}
