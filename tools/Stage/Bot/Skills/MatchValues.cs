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

    /// <summary>For a homing rocket, which finds a goal by itself.</summary>
    const float HomingWorth = 8;

    /// <summary>For a pair with a colour ball or a homing rocket, whose cells cannot be told beforehand.</summary>
    const float SeekingPairWorth = 30;

    /// <summary>A bomb's second blast finds new pieces, but fewer obstacles.</summary>
    const float TwoBlastsFactor = 1.5f;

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
            return match.matchedObjects.TrueForAll(member => member.IsBooster) ? WorthOfPair(match) : WorthOfColorBall(match.replacingObject!);

        counted.Clear();
        var worth = WorthOfNewBooster(BoostersManager.GetBoosterType(match.matchType));
        foreach (var member in match.matchedObjects)
        {
            counted.Add(CellAfterSwap(member, match));
            worth += WorthOfMember(member) + WorthOfClearing(CellAfterSwap(member, match));
            if (member is { IsBooster: true, Protections.Count: 0 })
                worth += WorthOfFiring(member.ObjectType, CellAfterSwap(member, match));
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

    float WorthOfFiring(ObjectType booster, Cell cell) => booster switch
    {
        ObjectType.HorizontalCracker => WorthOfBlast(cell, (_, rows) => rows == 0),
        ObjectType.VerticalCracker => WorthOfBlast(cell, (columns, _) => columns == 0),
        ObjectType.Bomb => TwoBlastsFactor * WorthOfBlast(cell, (columns, rows) => columns <= 1 && rows <= 1),
        _ => HomingWorth,
    };

    float WorthOfPair(MatchInfo pair)
    {
        var cell = pair.replacingObject!.Cell!;
        return (pair.matchPartObject!.UseModule.Booster | pair.replacingObject.UseModule.Booster) switch
        {
            BoosterType.DoubleHRockets or BoosterType.DoubleVRockets or BoosterType.DoubleDRockets =>
                WorthOfBlast(cell, (columns, rows) => columns == 0 || rows == 0),
            BoosterType.BombedRocketsH or BoosterType.BombedRocketsV => WorthOfBlast(cell, (columns, rows) => columns <= 1 || rows <= 1),
            BoosterType.BigBomb => TwoBlastsFactor * WorthOfBlast(cell, (columns, rows) => columns <= 2 && rows <= 2),
            BoosterType.Rainbow => WorthOfBlast(cell, (_, _) => true),
            var union => union.HasFlag(BoosterType.Rainbow) ? 2 * SeekingPairWorth : SeekingPairWorth,
        };
    }

    /// <summary>The worth of a hit on every cell that a blast reaches, told by its distance from the centre in columns and rows.</summary>
    float WorthOfBlast(Cell center, Func<int, int, bool> reaches)
    {
        var worth = 0f;
        foreach (var cell in board.Cells(isLevelPart: true))
            if (cell.IsActiveAndNotSpawner && reaches(Math.Abs(cell.X - center.X), Math.Abs(cell.Y - center.Y)))
                worth += WorthOfClearing(cell) + (cell.Content is { } content ? WorthOfMember(content) : 0);
        return worth;
    }

    float WorthOfMember(BoardObject member) =>
        member.Protections.Count > 0 ? WorthOfLayers(member)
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
