using System.Globalization;
using Engine;
using Modules.Match3;
using Modules.Match3.Data;
using Quenlith.Tutorial;

namespace Quenlith.Match3;

/// <summary>
/// Opens any level at once, with tutorials off, for level designers and tests. It writes the level's number and a full set of lives
/// into the player's data, so use a separate profile. Otherwise the level is played like any other.
/// </summary>
public static class DirectLevel
{
    public const int RandomSeed = -1;

    static readonly Static<Request?> request = new(() => null);

    /// <summary>One start booster of each kind.</summary>
    public static InitialBoosterType[] StartBoosters =>
        [InitialBoosterType.VerticalOrHorizontalRocket, InitialBoosterType.Bomb, InitialBoosterType.ColorBall];

    /// <summary>Whether the level is built, its goals have been shown, and nothing covers it.</summary>
    public static bool IsPlayable =>
        IsIdle && Match3Manager.Instance.IsGameInProcess && TarvoMatch3ExternalManager.Instance.IsIntroOver && !ApplicationManager.Instance.IsLoading
        && !Scenes.IsLoaded(ScenesNames.UiPopups.Match3TargetsPreview);

    /// <summary>Whether no level is open, opening or closing.</summary>
    public static bool IsClosed => IsIdle && request.Value is null && !Match3Manager.Instance.IsGameInProcess;

    internal static bool IsRequested => request.Value is not null;

    /// <summary>The level that was opened, also for retries, until it is left.</summary>
    internal static LevelData? Level => request.Value?.Level;

    internal static int Seed => request.Value?.Seed ?? RandomSeed;

    static bool IsIdle => GameManager.InstanceIfExist is { HasStarted: true, Levels.IsBusy: false, Stories.IsBusy: false };

    /// <summary>Opens "Main/12", or the level in a file. While the game still starts, the level takes the place of its first screen.</summary>
    /// <exception cref="ArgumentException">There is no such level, or the file holds none that can be played.</exception>
    public static void Open(string level, int seed = RandomSeed, Action? whenPlayable = null) =>
        Open((FindPacked(level, seed) ?? new Request(ReadFile(level), seed)) with { WhenPlayable = whenPlayable });

    /// <summary>Opens a level that is not among the packed ones. It counts as the first of the test branch.</summary>
    public static void Open(LevelData level, int seed = RandomSeed) => Open(new Request(level, seed));

    /// <summary>Opens a level with its tutorials, passed or not. The seed counts only where they fix none.</summary>
    /// <inheritdoc cref="Open(string, int, Action?)" path="/exception"/>
    public static void OpenWithTutorials(string level, int seed = RandomSeed) =>
        Open((FindPacked(level, seed) ?? throw new ArgumentException($"'{level}' is no packed level such as Main/12.")) with { HasTutorials = true });

    /// <summary>Unloads the level, its screen and its popups, at any moment of play. No other screen is shown.</summary>
    public static void Leave() => GameManager.Instance.Levels.StopUnderCover();

    /// <summary>Arms a tool for one use, whatever the stock.</summary>
    public static void ArmTool(InLevelBoosterType tool)
    {
        var session = Match3Manager.Instance;
        session.InLevelBoosterChanged(tool);
        session.OnInLevelBoosterUsed += Disarm;

        void Disarm(InLevelBoosterType used)
        {
            session.OnInLevelBoosterUsed -= Disarm;
            session.InLevelBoosterChanged(InLevelBoosterType.None);
        }
    }

    /// <summary>Places start boosters on the open level, whatever the stock.</summary>
    public static void PlaceStartBoosters(IReadOnlyList<InitialBoosterType> boosters) =>
        Match3Manager.Instance.Board?.SpawnStartBoosters(boosters, Match3LevelsManager.Host.LevelData!);

    /// <summary>Counts all goals of the open level as reached, so that the win and its finale follow.</summary>
    public static void StartFinale()
    {
        if (Match3Manager.Instance.Board is not { } board)
            return;

        foreach (var goal in board.TargetManager.LevelProgress)
            goal.TargetCount = goal is ProtectionTargetData { IsIncreasable: true } layers ? layers.TargetMaxCount : (ushort)0;
        board.ProcessTurn();
    }

    internal static void Forget() => request.Value = null;

    /// <summary>Makes the requested level the player's current one and starts it.</summary>
    internal static void Start()
    {
        var opened = request.Value!;
        Match3LevelsManager.Host.ActiveBranch = opened.Branch;
        StatisticsManager.SetLevelNumber(opened.Number, opened.Branch);
        StatisticsManager.Instance.AreMatch3TutorialsEnabled = opened.HasTutorials;
        foreach (var tutorial in Match3TutorialManager.Instance.OfLevel(opened.Number))
            tutorial.IsPassed = false;
        LivesManager.Instance.RefillLivesCount();
        GameManager.Instance.StartMatch3();
        if (opened.WhenPlayable is { } action)
            GameManager.Instance.StartRoutine(RunWhenPlayable(action));
    }

    static IEnumerator<Wait> RunWhenPlayable(Action action)
    {
        yield return Wait.Until(() => IsPlayable);
        action();
    }

    static void Open(Request opened)
    {
        request.Value = opened;
        if (GameManager.InstanceIfExist is { HasStarted: true })
            Start();
    }

    static Request? FindPacked(string name, int seed)
    {
        if (name.Split('/') is not [var branch, var digits] || !LevelsLibrary.ContainsBranch(branch)
            || !int.TryParse(digits, CultureInfo.InvariantCulture, out var number))
            return null;

        var count = LevelsLibrary.GetTotalLevels(branch);
        if (number < 1 || number > count)
            throw new ArgumentException($"There is no level {name}: the branch {branch} has {count} levels.");

        var level = LevelReader.ReadLevel(Match3LevelsManager.GetLevelPath(number, branch), Match3LevelsManager.ReadLevelsInfo());
        return new Request(level ?? throw new ArgumentException($"The level {name} cannot be played."), seed, branch, number);
    }

    static LevelData ReadFile(string path)
    {
        try
        {
            var level = LevelPacker.ReadFile(path);
            return LevelReader.IsPlayable(level, path) ? level : throw new ArgumentException($"The level in {path} cannot be played.");
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            throw new ArgumentException($"'{path}' is neither a packed level such as Main/12 nor a level file: {fault.Message}");
        }
    }

    sealed record Request(
        LevelData Level, int Seed, string Branch = LevelsLibrary.BranchTest, int Number = 1, Action? WhenPlayable = null, bool HasTutorials = false);
}
