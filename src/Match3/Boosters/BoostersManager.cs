using Engine;
using Engine.Animation;
using Engine.Tweens;
using Modules.Match3.Sounds;

namespace Modules.Match3;

/// <summary>
/// The entry point to a board's boosters, and the holder of the locks that they take. The work is done by <see cref="MatchBoosters"/>,
/// <see cref="BoosterSwaps"/>, <see cref="StartBoosters"/>, <see cref="EndLevelBoosters"/> and <see cref="InLevelTools"/>.
/// </summary>
public class BoostersManager : BoardManager, IEntityLocker
{
    /// <summary>Seconds from choosing the cell of a start booster to placing it.</summary>
    public const float RandomBoosterCreationDelay = 0.4f;

    public const float TimeBetweenStartBoosters = 0.45f;

    /// <summary>Seconds of the longest flight of an end-of-level booster.</summary>
    public const float EndLevelCreationDuration = 1.1f;

    static readonly Static<Action?> boosterForceReplaced = new(() => null);

    /// <summary>The tools that may be used; one without an entry is refused.</summary>
    public List<InLevelBoostersInfo> inLvlBoosters = [];

    /// <summary>What the moves left at a win become.</summary>
    public List<BoostersSpawnSettings> endLevelBoosters = [];

    /// <summary>Seconds between two end-of-level boosters.</summary>
    public float endLevelBoostersGenerationDelay = 0.1f;

    /// <summary>Eases the flight of end-of-level boosters.</summary>
    public AnimationCurve boostersMovementCurve = AnimationCurve.Linear();

    MatchBoosters fromMatches = null!;
    BoosterSwaps swaps = null!;
    StartBoosters startBoosters = null!;
    EndLevelBoosters finale = null!;
    InLevelTools tools = null!;

    /// <summary>Raised when a debug tool has turned an object into a booster.</summary>
    public static event Action OnBoosterForceReplaced
    {
        add => boosterForceReplaced.Value += value;
        remove => boosterForceReplaced.Value -= value;
    }

    /// <summary>Raised when the motion of a booster swap has ended, with the swap's target and source cells.</summary>
    public event Action<Cell, Cell>? BoostersProcessing;

    /// <summary>Raised before a booster swap deals its damage, with the swap's target and source cells.</summary>
    public event Action<Cell, Cell>? BoostersProcessed;

    /// <summary>The armed in-level tool. While one is armed, no swap is possible.</summary>
    public InLevelBoosterType SelectedInLvlBoosterType { get; set; }

    public InLevelBoostersInfo? SelectedInLvlBoosterInfo => inLvlBoosters.Find(info => info.type == SelectedInLvlBoosterType);

    /// <summary>Blocks every use of an in-level tool, as during a reshuffle.</summary>
    public bool IsForceInLevelBoosterUseBlock { get; set; }

    /// <summary>Whether a tool has been used and has not struck yet.</summary>
    public bool IsInLevelBoosterProcessing => tools.IsAnyActive;

    /// <summary>How often each tool was used in this level.</summary>
    public IReadOnlyDictionary<InLevelBoosterType, int> UsedBoosters => tools.Uses;

    /// <summary>The manager's own seeded stream, made by <see cref="Init"/>.</summary>
    public Random Random { get; private set; } = null!;

    internal PendingBoosters Pending { get; private set; } = null!;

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

    /// <summary>Turns the content of a cell into a booster, for debug tools. An empty cell stays empty.</summary>
    public static void ForcedReplaceWithBooster(Cell cell, ObjectType objectType, ObjectColor? objectColor = null)
    {
        if (cell.Content is not { } content)
            return;

        content.Init(objectType, objectColor ?? ObjectColor.None, appearAnimation: true);
        boosterForceReplaced.Value?.Invoke();
    }

    /// <summary>The running sums of the kinds' shares of all chances; they rise to 1.</summary>
    public static List<float> GenerateSpawnBoostersWeights(IReadOnlyList<BoostersSpawnSettings> settings)
    {
        var total = settings.Sum(kind => kind.chance);
        var sum = 0f;
        return [.. settings.Select(kind => sum += kind.chance / total)];
    }

    /// <summary>Tells the game that the player has put the armed tool away.</summary>
    public static void ResetInLvlBooster()
    {
        Match3LevelsManager.Host.PlayAudioClip(SoundsLibrary.SfxType.InGameBoosterDeselect);
        Match3Manager.Instance.SendResetInLvlBooster();
    }

    /// <summary>Takes the level's next random stream, so its place in the board's set-up decides what later streams draw.</summary>
    public void Init() => Random = new Random();

    /// <summary>Makes the booster of a match's shape, if it has one. When false, the caller still has to hit the members.</summary>
    /// <param name="fromTargets">Some members are goals, so the caller collects or hits them all, and none flies into the booster.</param>
    /// <param name="inputCellPrematureHitAction">With goals, fires a booster that the player swapped, before its cell is taken.</param>
    public bool TryCreateBoosterFromMatch(
        List<BoardObject>? matchBoardObjects, int boosterCreationAnchorId, MatchType matchType, Cell? inputCell, int damageId,
        bool fromTargets, Action? inputCellPrematureHitAction)
    {
        var kind = GetBoosterType(matchType);
        return kind != ObjectType.Object
            && matchBoardObjects is { Count: > 0 }
            && Match3LevelsManager.Host.ActiveBranch != LevelsLibrary.BranchSkinsTest
            && fromMatches.TryCreateBooster(
                matchBoardObjects, boosterCreationAnchorId, kind, inputCell, damageId, fromTargets, inputCellPrematureHitAction);
    }

    /// <summary>Spawns a booster as the cell's content. For its first moments no blast can hit it.</summary>
    public BoardObject CreateBooster(Cell cell, ObjectType objectType, ObjectColor? objectColor, bool appearAnimation)
    {
        var booster = board.ObjectsPool.SpawnOn(cell, objectType, objectColor, hp: -1, appearAnimation);
        booster.ActivateSpawnDefense();
        return booster;
    }

    /// <inheritdoc cref="BlastWave.Send"/>
    public void CreateVisualBoosterEffect(BlastWaveSettings waveSettings, int x, int y, Direction direction) =>
        BlastWave.Send(board, waveSettings, board[x, y], direction);

    /// <inheritdoc cref="BoosterSwaps.TryProcessBoosters"/>
    public bool TryProcessBoosters(Cell sourceCell, Cell targetCell) => swaps.TryProcessBoosters(sourceCell, targetCell);

    /// <inheritdoc cref="BoosterSwaps.TryActivateColorBall"/>
    public bool TryActivateColorBall(Cell sourceCell, Cell targetCell) => swaps.TryActivateColorBall(sourceCell, targetCell);

    /// <inheritdoc cref="StartBoosters.SpawnInitialBoostersOnBoard"/>
    public Sequence SpawnInitialBoostersOnBoard(IEnumerable<InitialBoosterType> boosterTypes, InitialRocketBoosterMode rocketBoosterMode) =>
        startBoosters.SpawnInitialBoostersOnBoard(boosterTypes, rocketBoosterMode);

    /// <inheritdoc cref="StartBoosters.ReplaceWithBoosterAtRandomCell"/>
    public void ReplaceWithBoosterAtRandomCell(
        InitialBoosterType boosterType, InitialRocketBoosterMode rocketBoosterMode, SelectBoosterCellMode selectBoosterCellMode,
        bool appearAnimation) =>
        startBoosters.ReplaceWithBoosterAtRandomCell(boosterType, rocketBoosterMode, selectBoosterCellMode, appearAnimation);

    /// <inheritdoc cref="EndLevelBoosters.Generate"/>
    public void GenerateEndLevelBoosters(int numberOfGeneratedBoosters, Transform startTransform, Action? callback) =>
        finale.Generate(numberOfGeneratedBoosters, startTransform, callback);

    /// <summary>From now on the moves left at a win are spent without boosters.</summary>
    public void DisableExplosionMode() => finale.IsSkipped = true;

    /// <inheritdoc cref="InLevelTools.TryUse"/>
    public bool TryUseInLvlBooster(int x, int y, Action? startCallback, Action? endCallback) => tools.TryUse(x, y, startCallback, endCallback);

    /// <summary>Whether the tool may strike the cell.</summary>
    public bool IsInLevelBoosterSuitable(InLevelBoostersInfo? info, int x, int y) =>
        info is not null
        && board.IsCellInLevelPart(x, y)
        && board[x, y] is { IsActiveAndNotSpawner: true, Content: { } content }
        && (!info.forbiddenObjectTypes.Contains(content.ObjectType) || content.Protections.Count > 0);

    internal void RaiseBoostersProcessing(Cell target, Cell source) => BoostersProcessing?.Invoke(target, source);

    internal void RaiseBoostersProcessed(Cell target, Cell source) => BoostersProcessed?.Invoke(target, source);

    protected override void OnCreated()
    {
        base.OnCreated();
        Pending = new PendingBoosters(this);
        fromMatches = new MatchBoosters(board, this);
        swaps = new BoosterSwaps(board, this);
        startBoosters = new StartBoosters(board, this);
        finale = new EndLevelBoosters(board, this);
        tools = new InLevelTools(board, this);
    }

    protected override void OnDestroyed() => Match3LevelsManager.InstanceIfExist?.ExternalManager.InputEnable(this);

    /// <summary>A kind of end-of-level booster, and its weight among the others.</summary>
    public sealed class BoostersSpawnSettings
    {
        public ObjectType boosterType;
        public float chance;
    }
}
