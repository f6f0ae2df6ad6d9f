using Modules.Logging;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>
/// Starts play on a built grid: goals, the managers that the level needs, the colours left to chance, input and the introduction.
/// Many steps make or draw from random streams, so their order decides which board a seed gives.
/// </summary>
sealed class BoardSetup(Board board, LevelData data)
{
    public void Run()
    {
        board.Parts.Init(data);
        board.BoardScaleManager.Init(isInactiveCellIncluding: false, levelPartData: null, shouldSetBoardInCenter: false);
        board.TargetManager.Init(data.Targets!);
        board.BoostersManager.Init();
        AddArtifactsManager();
        AddGoalManagers();
        AddCookiesManager();
        AddUnderTilesObjectsManager();

        InitSpawningAndGravity();
        AddToyRocketsManager();
        board.FillRandomColored(board.SpawnManager.DefaultSpawnData, replaceRandomColored: true);
        AddObstacleManagers();

        board.Input.AddGestures();
        board.CookiesManager?.UpdateCookiesVisual();
        board.Turn.FetchBoardManagersForUpdate(board.FallManager, board.MatchManager, board.ExplosionManager, board.HintManager);
        board.Parts.PlayIntroduction(InitialCameraMovementFinished);
    }

    void AddArtifactsManager()
    {
        if (board.TargetManager.GetCustomTargetData<ArtifactTargetData>() is not { } goals)
            return;

        var artifacts = board.Add<ArtifactsManager>();
        artifacts.Init(goals);
        artifacts.ArtifactDropped += artifact =>
        {
            board.DamageManager.DirectBoardObjectHit(artifact, isNeedCheckTargets: true, isForcedDamage: true);
            board.ProcessTurn();
        };
        artifacts.RequestArtifact += (type, onSpawned) =>
            board.SpawnManager.EnqueuePrioritySpawnObject(new PrioritySpawnObject(new BoardObjectData(type), onSpawned));
    }

    void AddToyRocketsManager()
    {
        if (FindContents(content => content.ObjectType == ObjectType.ToyRocket).Count > 0)
            board.Add<ToyRocketsManager>().Init();
    }

    void AddGoalManagers()
    {
        var maskGoals = board.TargetManager.LevelProgress.OfType<ObjectTargetData>().Where(goal => goal.ObjectType == ObjectType.HiddenMask).ToList();
        if (maskGoals.Count > 0)
            board.Add<HiddenTargetsManager>().Initialize(maskGoals[0]);
        if (maskGoals.Count > 1)
            CustomDebug.LogError("The level has several hidden-mask goals; only the first is counted.");
        board.Generators.AddManagers();
    }

    void AddCookiesManager()
    {
        if (board.TargetManager.GetCustomTargetData<HeartsTargetData>() is not [var goal, ..])
            return;

        board.CookiesManager = board.Add<CookiesManager>();
        board.CookiesManager.Init(goal);
    }

    void AddUnderTilesObjectsManager()
    {
        if (board.TargetManager.GetCustomTargetData<UnderTileTargetData>() is [var goal, ..])
            board.Add<UnderTilesObjectsManager>().Init(goal);
    }

    void InitSpawningAndGravity()
    {
        board.SpawnManager.Init(data.SpawnChances!);
        board.GravitationManager.Init();
        board.FallManager.GravitationCellsInit();
        foreach (var cell in board.Cells())
            if (cell.Spawner is not null)
                cell.UpdateTile();
    }

    void AddObstacleManagers()
    {
        board.Add<SpreadableProtectionEventManager>();
        if (FindCarriers(ProtectionType.Carpet) is { Count: > 0 } carpeted)
            board.Add<CarpetManager>().Init(carpeted);
        foreach (var type in ProtectionManager.GetSpreadableManagerProtectionTypes())
            board.Add<SpreadableProtectionManager>().Init(FindCarriers(type), type);
        if (FindContents(HealthRegenerationManager.IsHealthRegeneratable) is { Count: > 0 } candles)
            board.Add<HealthRegenerationManager>().Init(candles);

        // Also without a safe on the board: closed ones that fall in later would never open.
        board.Add<SafeDiamondManager>().Init(FindCarriers(ProtectionType.Safe));
    }

    /// <summary>The cells or objects that carry a kind of layer.</summary>
    List<ProtectableObject> FindCarriers(ProtectionType type) =>
    [
        .. board.Cells().ToList()
            .Where(cell => ProtectionManager.IsCellOrContentProtectedWith(cell, type))
            .Select(cell => ProtectionManager.GetProtectableAccordingToProtectionType(type, cell))
            .OfType<ProtectableObject>(),
    ];

    List<BoardObject> FindContents(Func<BoardObject, bool> predicate) =>
        [.. board.Cells().ToList().Where(cell => cell.IsActiveAndFilled).Select(cell => cell.Content!).Where(predicate)];

    void InitialCameraMovementFinished()
    {
        board.Turn.StartPlay();
        BoardVisualInitialize();
        Match3LevelsManager.Host.BoardInitialize(board);
    }

    /// <summary>Gravity waves start once the host has finished its introduction.</summary>
    void BoardVisualInitialize() => Match3LevelsManager.Host.BoardInitialiseFinish(board.GravitationManager.WavesTimeInit);
}
