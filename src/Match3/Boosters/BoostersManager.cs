namespace Modules.Match3;

/// <summary>Keeps the books of a board's boosters and in-level tools.</summary>
public class BoostersManager : BoardManager, IEntityLocker
{
    /// <summary>The armed in-level tool. While one is armed, no swap is possible.</summary>
    public InLevelBoosterType SelectedInLvlBoosterType { get; set; }

    /// <summary>Blocks every use of an in-level tool, as during a reshuffle.</summary>
    public bool IsForceInLevelBoosterUseBlock { get; set; }

    /// <summary>The manager's own seeded stream, made by <see cref="Init"/>.</summary>
    public Random Random { get; private set; } = null!;

    /// <summary>Takes the level's next random stream, so its place in the board's set-up decides what later streams draw.</summary>
    public void Init() => Random = new Random();

    /// <summary>The booster that a match of this shape makes; <see cref="ObjectType.Object"/> for none.</summary>
    public static ObjectType GetBoosterType(MatchType matchType) => matchType switch
    {
        MatchType.HorizontalLine4 => ObjectType.VerticalCracker,
        MatchType.VerticalLine4 => ObjectType.HorizontalCracker,
        MatchType.HorizontalLine5 or MatchType.VerticalLine5 => ObjectType.ColorBall,
        MatchType.Square4 => ObjectType.RocketBooster,
        MatchType.XCross or MatchType.TCross or MatchType.LCross => ObjectType.Bomb,
        _ => ObjectType.Object,
    };

    public static bool IsCellContentBooster(Cell? cell) => cell?.Content is { IsBooster: true };

    /// <summary>Whether the match made a booster and its members are dealt with. Matches make none yet, so the caller hits them all.</summary>
    public bool TryCreateBoosterFromMatch(
        List<BoardObject> matchBoardObjects, int boosterCreationAnchorId, MatchType matchType, Cell? inputCell, int damageId,
        bool fromTargets, Action? inputCellPrematureHitAction) => false;
}
