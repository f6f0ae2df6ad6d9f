using System.Diagnostics.CodeAnalysis;
using Engine;
using Modules.Match3.Sounds;

namespace Modules.Match3;

/// <summary>
/// Owns matching on a board: it takes the player's swaps, searches for cascades, and reports each match once. It is also the entry
/// point for hints and reshuffles. It serves the board's calls even while disabled.
/// </summary>
public class MatchManager : BoardManager, ILiveUpdate, IDeferredUpdate, IEntityLocker
{
    /// <summary>Seconds without a match after which the combo sounds start from the first again.</summary>
    const float MaxComboTime = 1.1f;

    /// <summary>What each booster is worth when the hint chooses between pairs of them.</summary>
    public List<BoosterPriorityInfo> boostersMatchPriority =
    [
        new(ObjectType.ColorBall, 5),
        new(ObjectType.RocketBooster, 3),
        new(ObjectType.Bomb, 3),
        new(ObjectType.HorizontalCracker, 2),
        new(ObjectType.VerticalCracker, 2),
    ];

    /// <summary>The shapes that the hint prefers because they make a booster.</summary>
    public List<MatchType> matchesBoosterCreate =
        [.. Enum.GetValues<MatchType>().Where(type => BoostersManager.GetBoosterType(type) != ObjectType.Object)];

    PlayerSwap swap = null!;
    MoveHints hints = null!;
    Reshuffler reshuffler = null!;
    int matchId;
    int comboNumber;
    float currentComboTime;
    bool somethingHappened;

    public event Action<MatchEventInfo>? Matched;

    /// <summary>Raised when a swap made no match and has been taken back.</summary>
    public event Action? MatchFailed;

    /// <summary>Raised when a cascade search finds no match, with whether any search has found one in this level.</summary>
    public event Action<bool>? FoundNothing;

    /// <summary>Raised with true when a reshuffle starts, and with false when it ends.</summary>
    public event Action<bool>? ShufflingActive;

    /// <summary>Raised when a matching swap, from the first cell to the second, has been played and its matches are raised.</summary>
    public event Action<Cell, Cell>? MatchedSwapFinished;

    public MatchPatternController MatchPatternController { get; private set; } = null!;

    public List<MatchPattern> MatchPatterns => MatchPatternController.MatchPatterns;

    public List<MatchPattern> PossibleMatchPatterns => MatchPatternController.PossibleMatchPatterns;

    public MatchSearch Search { get; private set; } = null!;

    /// <summary>The moves found by the last <see cref="CheckPossiblePatterns"/>; stale as soon as a piece moves.</summary>
    public List<MatchInfo> PossibleMatchInfos => hints.PossibleMatchInfos;

    /// <summary>Whether the current level part has no possible move.</summary>
    public bool NeedShuffle => !Search.IsAnyMovePossible();

    /// <summary>Whether the current level part has a possible move, or a reshuffle can give it one.</summary>
    public bool CanPlayGoOn => !NeedShuffle || reshuffler.CanPlantMove;

    /// <summary>Whether pieces are being reshuffled. Spawning is locked meanwhile.</summary>
    public bool IsShufflingActive
    {
        get;
        set
        {
            if (value)
                board.SpawnManager.LockSpawning(this);
            else
                board.SpawnManager.UnlockSpawning(this);
            if (field == value)
                return;

            field = value;
            ShufflingActive?.Invoke(value);
        }
    }

    /// <summary>Whether a reshuffle runs, or waits for the gravity waves to end before it starts.</summary>
    public bool IsShuffleRequestedOrActive => IsShufflingActive || reshuffler.IsRequested;

    public int ReshuffleCount => reshuffler.Count;

    /// <summary>Swaps the piece at x, y towards a side; true when the swap makes a match.</summary>
    public bool TryMatch(int x, int y, Direction direction) => swap.TryMatch(x, y, direction);

    /// <summary>The neighbour on that side, when both cells lie in the current level part.</summary>
    public bool TryGetTargetCell(Cell sourceCell, Direction direction, [NotNullWhen(true)] out Cell? targetCell) =>
        swap.TryGetTargetCell(sourceCell, direction, out targetCell);

    /// <inheritdoc cref="MatchSearch.CheckPatternsFromPoint"/>
    public List<MatchInfo> CheckPatternsFromPoint(int x, int y) => Search.CheckPatternsFromPoint(x, y);

    /// <summary>Raises all matches in the current level part; false when there is none.</summary>
    public bool Match()
    {
        var matches = Search.CheckCompletePatterns();
        MatchSearch.SortFoundPatterns(matches);
        MatchSearch.RemoveMergedPatterns(matches);
        var hasMatches = matches.Count > 0;

        foreach (var match in matches)
            PreProcessMatch(match.matchedObjects);
        foreach (var match in matches)
            PostProcessMatch(match.matchType, match.boosterCreationAnchorId, match.matchedObjects, isUserInitiate: false, null, null);
        Search.Release(matches);

        if (hasMatches)
            somethingHappened = true;
        else
            FoundNothing?.Invoke(somethingHappened);
        return hasMatches;
    }

    /// <summary>Raises one match, wakes the board and plays the combo sound. The list is left empty.</summary>
    public void PostProcessMatch(
        MatchType matchType, int boosterCreationAnchorId, List<BoardObject> match, bool isUserInitiate, Cell? userInputCell, Action? callback)
    {
        Matched?.Invoke(new MatchEventInfo
        {
            id = --matchId,
            boosterCreationAnchorId = boosterCreationAnchorId,
            matchObjects = [.. match.OrderBy(static member => member.ObjectType != ObjectType.Object)],
            matchType = matchType,
            inputCell = userInputCell,
            matchInitiator = isUserInitiate ? MatchInitiator.PlayerInput : MatchInitiator.Automatic,
        });
        match.Clear();
        board.ProcessTurn();

        Match3LevelsManager.Host.PlayAudioClip(SoundsLibrary.Library[comboNumber], false);
        comboNumber++;
        currentComboTime = 0;
        callback?.Invoke();
    }

    /// <summary>Pins the members of a match and hides them from further searches.</summary>
    public static void PreProcessMatch(List<BoardObject> match)
    {
        DisableFallModuleInMatch(match);
        foreach (var member in match)
            member.IsMatching = true;
    }

    public static void DisableFallModuleInMatch(List<BoardObject> match)
    {
        foreach (var member in match)
            member.FallModule.Enabled = false;
    }

    /// <summary>Exchanges the contents of two cells. Nothing moves on the screen.</summary>
    public static void SwapContent(Cell source, Cell target)
    {
        var sourceContent = source.Content;
        source.Content = target.Content;
        target.Content = sourceContent;
    }

    /// <summary>Exchanges the contents of two cells, and optionally snaps each to its new position on the screen.</summary>
    public static void SwapCellObjects(Cell cell1, Cell cell2, bool isImmediately)
    {
        SwapContent(cell1, cell2);
        if (!isImmediately)
            return;

        cell1.Content?.Transform.LocalPosition = cell1.Content.ObjectShift;
        cell2.Content?.Transform.LocalPosition = cell2.Content.ObjectShift;
    }

    /// <summary>How many of the cells after the first continue its content's colour: 0, 1 or 2.</summary>
    public static int SameColorsCount(Cell cell1, Cell cell2, Cell? cell3 = null)
    {
        if (cell1.Content is not { Color: var color } || cell2.Content?.Color != color)
            return 0;
        return cell3?.Content?.Color == color ? 2 : 1;
    }

    public void DeferredUpdate() => Match();

    public void LiveUpdate()
    {
        currentComboTime += Time.Delta;
        if (currentComboTime <= MaxComboTime)
            return;

        comboNumber = 0;
        currentComboTime = 0;
    }

    /// <summary>Refills <see cref="PossibleMatchInfos"/>, by descending priority.</summary>
    public void CheckPossiblePatterns() => hints.CheckPossiblePatterns();

    public void ClearPossibleMatchInfos() => hints.ClearPossibleMatchInfos();

    /// <inheritdoc cref="MoveHints.HighlightPossibleMatch"/>
    public void HighlightPossibleMatch(MatchInfo? forcedHintMatch, Action? callback) => hints.HighlightPossibleMatch(forcedHintMatch, callback);

    public void StopHighlightingMatch(bool isImmediately) => hints.StopHighlightingMatch(isImmediately);

    /// <summary>Reshuffles when no move is possible, and returns whether it did.</summary>
    public bool ShuffleIfNeeded()
    {
        if (!NeedShuffle)
            return false;

        ForceShuffle();
        return true;
    }

    /// <inheritdoc cref="Reshuffler.ForceShuffle"/>
    public void ForceShuffle() => reshuffler.ForceShuffle();

    /// <summary>A random colour of the level that no neighbour of the cell has, where the level's colours allow that.</summary>
    public ObjectColor GetSuitableColor(Cell cell, Direction ignoredDirection)
    {
        List<ObjectColor> excluded = [];
        foreach (var side in (ReadOnlySpan<Direction>)[Direction.Left, Direction.Right, Direction.Up, Direction.Down])
        {
            var color = side == ignoredDirection ? null : board.GetCellNeighbor(cell, side, true)?.Content?.Color;
            if (color is { } taken and not ObjectColor.None && !excluded.Contains(taken))
                excluded.Add(taken);
        }
        return board.SpawnManager.DefaultSpawnData.GetSpawnSuitableRandomColor(null, excluded);
    }

    internal void RaiseMatchFailed() => MatchFailed?.Invoke();

    internal void RaiseMatchedSwapFinished(Cell source, Cell target) => MatchedSwapFinished?.Invoke(source, target);

    protected override void OnCreated()
    {
        base.OnCreated();
        MatchPatternController = Add<MatchPatternController>();
        MatchPatternController.Initialize();
        Search = new MatchSearch(board, MatchPatternController);
        swap = new PlayerSwap(board, this);
        hints = new MoveHints(this);
        reshuffler = new Reshuffler(board, this);
    }
}
