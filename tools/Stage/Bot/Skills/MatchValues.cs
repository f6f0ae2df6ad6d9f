using Modules.Match3;
using MatchType = Modules.Match3.MatchType;

namespace Stage.Bot;

/// <summary>What a possible match is worth to a player who wants the goals: what it collects, breaks, makes and fires.</summary>
/// <param name="board">Where the match is possible.</param>
/// <param name="stoppedSpreadWorth">For removing a web or oil, which also keeps it from spreading in that turn.</param>
sealed class MatchValues(Board board, float stoppedSpreadWorth)
{
    internal const float GoalWorth = 6;
    internal const float ObstacleWorth = 3;

    const float PieceWorth = 1;
    const float ArtifactStepWorth = 8;
    const float ToyRocketFuelWorth = 2.5f;

    /// <summary>Letters, photos and box parts are scarcer than pieces, so each is worth more.</summary>
    const float RareGoalWorth = 12;

    const float GiftWorth = 20;
    const float CookieStepWorth = 12;
    const int BoosterCookieSteps = 2;

    /// <summary>For a homing rocket, which finds a goal by itself.</summary>
    const float HomingWorth = 8;

    /// <summary>For a pair with a colour ball or a homing rocket, whose cells cannot be predicted.</summary>
    const float SeekingPairWorth = 30;

    /// <summary>A bomb's second blast finds new pieces, but fewer obstacles.</summary>
    const float TwoBlastsFactor = 1.5f;

    static readonly Direction[] sides = [Direction.Left, Direction.Up, Direction.Right, Direction.Down];

    readonly ArtifactWays artifactWays = new(board);
    readonly ToyRocketsManager? toyRockets = board.Find<ToyRocketsManager>();

    /// <summary>The cells that have been counted for the match at hand.</summary>
    readonly HashSet<Cell> counted = [];

    readonly LayerValues layers = new(board, stoppedSpreadWorth);

    internal float WorthOf(MatchInfo match)
    {
        if (match.matchType == MatchType.BoostersMerge)
            return match.matchedObjects.TrueForAll(member => member.IsBooster) ? WorthOfPair(match) : WorthOfColorBall(match.replacingObject!);

        counted.Clear();
        var worth = WorthOfNewBooster(BoostersManager.GetBoosterType(match.matchType)) + WorthOfMovedArtifact(match);
        foreach (var member in match.matchedObjects)
        {
            counted.Add(CellAfterSwap(member, match));
            worth += WorthOfMember(member) + WorthOfClearing(CellAfterSwap(member, match));
            if (member is { IsBooster: true, Protections.Count: 0 })
                worth += WorthOfFiring(member.ObjectType, CellAfterSwap(member, match));
        }
        worth += layers.WorthOfCarpet(counted);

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

    float WorthOfColorBall(BoardObject piece) =>
        board.Cells(isLevelPart: true).ToList().Where(cell => cell.Content?.Color == piece.Color).Sum(cell => WorthOfMember(cell.Content!));

    float WorthOfFiring(ObjectType booster, Cell cell) => booster switch
    {
        ObjectType.HorizontalCracker => WorthOfBlast(cell, (_, rows) => rows == 0),
        ObjectType.VerticalCracker => WorthOfBlast(cell, (columns, _) => columns == 0),
        ObjectType.Bomb => TwoBlastsFactor * WorthOfBlast(cell, (columns, rows) => columns <= 1 && rows <= 1),
        _ => layers.IsSpreading ? Math.Max(HomingWorth, stoppedSpreadWorth) : HomingWorth,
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

    /// <summary>
    /// The worth of hitting every cell that a blast reaches, which is decided by its distance from the centre in columns and rows.
    /// </summary>
    float WorthOfBlast(Cell center, Func<int, int, bool> reaches)
    {
        var worth = 0f;
        foreach (var cell in board.Cells(isLevelPart: true))
            if (cell.IsActiveAndNotSpawner && reaches(Math.Abs(cell.X - center.X), Math.Abs(cell.Y - center.Y)))
                worth += WorthOfClearing(cell) + (cell.Content is { } content ? WorthOfMember(content, DamageType.UsualDestroy) : 0);
        return worth;
    }

    float WorthOfMember(BoardObject member, DamageType damage = DamageType.Match) =>
        member.Protections.Count > 0 ? layers.WorthOfHit(member, damage)
        : member.ObjectType == ObjectType.Cookie ? WorthOfCookieSteps(member, BoosterCookieSteps)
        : member.UseModule.ExternalLogic is GeneratorLogic or BigObjectWithParts or CandleObjectLogic ? WorthOfHit(member)
        : board.TargetManager.IsObjectTarget(member) ? (member.ObjectType == ObjectType.Mail ? RareGoalWorth : GoalWorth)
        : toyRockets?.IsCollecting(member.Color) == true ? ToyRocketFuelWorth
        : PieceWorth;

    float WorthOfCookieSteps(BoardObject cookie, int steps) =>
        board.CookiesManager?.GetCookieMainModuleByObject(cookie) is { CanMove: true, CookieTargetObject: not null }
        && board.TargetManager.IsTargetCell(cookie.Cell!, false, true)
            ? steps * CookieStepWorth
            : 0;

    float WorthOfMovedArtifact(MatchInfo match) =>
        match is { replacingObject: { IsArtifactKind: true, Cell: { } from }, matchPartObject.Cell: { } to }
            ? ArtifactStepWorth * artifactWays.StepsGained(from, to)
            : 0;

    float WorthOfClearing(Cell cell) => layers.WorthOfHit(cell, DamageType.Match) + (artifactWays.Contains(cell) ? ArtifactStepWorth : 0);

    /// <summary>A match hits the objects and the covering layers beside it, but neither plain pieces nor what lies below them.</summary>
    float WorthOfHitBeside(Cell cell)
    {
        if (cell.DenyContentMatching && cell.HasAboveContentProtection())
            return layers.WorthOfHit(cell, DamageType.NeighborMatch);
        if (cell.Content is not { } content)
            return 0;
        if (content.Protections.Count > 0)
            return layers.WorthOfHit(content, DamageType.NeighborMatch);
        if (content.ObjectType == ObjectType.Cookie)
            return WorthOfCookieSteps(content, 1);
        if ((content.DamageType & DamageType.NeighborMatch) == 0)
            return 0;
        return WorthOfHit(content);
    }

    float WorthOfHit(BoardObject content) => (content, ServesGoal: board.TargetManager.IsTargetCell(content.Cell!, false, true)) switch
    {
        ({ ObjectType: ObjectType.Gift }, _) => GiftWorth,
        ({ ObjectType: ObjectType.MailBox, Health: 1 }, _) or ({ ObjectType: ObjectType.MailBox or ObjectType.Polaroid }, false) => 0,
        ({ UseModule.ExternalLogic: GeneratorLogic or BigObjectWithParts }, true) => RareGoalWorth,

        // A candle grows back when it is left alone for a turn, so one that has been begun is worth finishing.
        ({ ObjectType: ObjectType.Candle }, var isNeeded) => isNeeded ? GoalWorth * (1 + content.Blueprint.MaxHp - content.Health) : 0,
        (_, var servesGoal) => servesGoal ? GoalWorth : ObstacleWorth,
    };
}
