using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>
/// Serves all generators of one kind: grants them no more items than the goal needs, chooses and locks the items' cells, retries
/// launches that found no free cell when a turn has ended, and destroys the generators once they are spent.
/// </summary>
public sealed class GeneratorManager : BoardManager, IEntityLocker
{
    const int UnlimitedCount = int.MaxValue / 2;

    readonly List<BoardObject> generators = [];
    readonly List<DelayedLaunch> delayedLaunches = [];
    readonly HashSet<LaunchRequest> requests = [];
    readonly HashSet<BoardObject> busyGenerators = [];

    TargetData? targetData;
    GeneratorLogic specimen = null!;

    /// <summary>The items granted so far, and those that the level began with.</summary>
    int preparedToGenerateObjects;

    /// <summary>Raised when a generator that is marked as busy is about to be killed; it still has its cell.</summary>
    public event Action<BoardObject>? GeneratorDying;

    public Board Board => board;

    /// <summary>The budget of items.</summary>
    public int TargetCount => targetData?.InitialCount ?? UnlimitedCount;

    public bool AreAvailableNewRequests => preparedToGenerateObjects < TargetCount && board.Owner.IsActiveInHierarchy;

    public bool CanGeneratorCreateAnotherItem => AreAvailableNewRequests || requests.Any(request => request.IsAvailable);

    public bool IsAddedAsCellContent => specimen.IsAddedAsCellContent;

    public GenerateBehaviourEnum GenerateBehaviour => specimen.GenerateBehaviour;

    public DeathBehaviourEnum DeathBehaviour => specimen.DeathBehaviour;

    public void Init(TargetData? targetData, ObjectType generatorType)
    {
        this.targetData = targetData;
        specimen = GeneratorLogic.AllOf(generatorType).Last();

        var contents = board.Cells().ToList()
            .Where(cell => cell is { IsActiveAndNotSpawner: true, IsBigObjectRootCell: true })
            .Select(cell => cell.Content!)
            .ToList();
        generators.AddRange(contents.Where(content => content.ObjectType == generatorType));

        var generatedTypes = generators.Select(generator => generator.ExternalData).OfType<GeneratorData>()
            .SelectMany(data => data.GetGeneratedObjectTypes()).ToHashSet();
        preparedToGenerateObjects = contents.Count(content => generatedTypes.Contains(content.ObjectType));
    }

    /// <summary>Draws the items of one launch and takes them from the budget; null when that is spent.</summary>
    public LaunchRequest? GetLaunchRequest(GeneratorData? data)
    {
        if (data is null || !AreAvailableNewRequests)
            return null;

        var request = new LaunchRequest(data.GenerateObjects(TargetCount - preparedToGenerateObjects).OfType<BoardObjectData>());
        preparedToGenerateObjects += request.Count;
        requests.Add(request);
        return request;
    }

    /// <summary>Sends the request's items to random suitable cells. False when the launch was empty or has to wait for a free cell.</summary>
    public bool TryBeginLaunch(LaunchRequest request, BoardObject boardObject, GeneratorLogic logic)
    {
        if (!request.IsAvailable)
        {
            WithdrawIntention(request, shouldRollBackPreparedCount: true);
            return false;
        }

        // The generator may have fallen since its hit.
        logic.StartCell = boardObject.Cell ?? logic.StartCell;
        var launch = new DelayedLaunch(request, boardObject, logic);
        var cells = logic.GetSuitableCells();
        if (cells.Count == 0 && !GenerateBehaviour.HasFlag(GenerateBehaviourEnum.OnGeneratorLogicCall))
        {
            delayedLaunches.Add(launch);
            return false;
        }

        GenerateBunch(launch, cells);
        return PostLaunchProcessLaunchIntention(launch);
    }

    /// <summary>Closes a request; with a roll-back, the items left in it return to the budget.</summary>
    public void WithdrawIntention(LaunchRequest request, bool shouldRollBackPreparedCount)
    {
        if (shouldRollBackPreparedCount)
            preparedToGenerateObjects -= request.Count;
        requests.Remove(request);
        request.Withdraw();
    }

    /// <summary>
    /// Marks a generator as being between its hit and its launch; false when it already was. The mark is kept here because an
    /// object gets a new clone of its logic at every update of its properties.
    /// </summary>
    public bool TryMarkBusy(BoardObject generator) => busyGenerators.Add(generator);

    public void UnmarkBusy(BoardObject generator) => busyGenerators.Remove(generator);

    public void GenerateContentInCellDelayedByDefault(Cell cell, Action<Cell> generateContent) =>
        BoardObjectLogic.CallWithDelay(board, Settings.Match3.OnBoardSpawnDelay, () => GenerateContentInCell(cell, generateContent));

    /// <summary>After a short delay, makes the cell's new content and releases the cell.</summary>
    public void GenerateContentInCell(Cell cell, Action<Cell> generateContent) =>
        BoardObjectLogic.CallWithDelay(board, Settings.Match3.OnBoardSpawnDelay, () =>
        {
            generateContent(cell);
            cell.UnlockBonus(this);
            cell.UnLockFalling(this);
            board.ProcessTurn();
            if (DeathBehaviour.HasFlag(DeathBehaviourEnum.OnChildCreated))
                TryDestroyAllGenerators();
        });

    protected override void OnEnabled()
    {
        TargetManager.PreTargetsUpdated += OnPreTargetsUpdated;
        board.TurnEnded += OnTurnEnded;
        BoardObject.PreKill += OnPreKill;
    }

    protected override void OnDisabled()
    {
        TargetManager.PreTargetsUpdated -= OnPreTargetsUpdated;
        board.TurnEnded -= OnTurnEnded;
        BoardObject.PreKill -= OnPreKill;
    }

    void GenerateBunch(DelayedLaunch launch, List<Cell> cells)
    {
        while (launch.Request.IsAvailable && cells.Count > 0)
        {
            var item = launch.Request.PopTop();
            var cell = Match3LevelsManager.Instance.GetRandomObjectFrom(cells)!;
            cells.Remove(cell);
            if (IsAddedAsCellContent)
                Reserve(cell, freezesContent: cell != launch.Logic.StartCell);
            launch.Logic.GenerateItem(cell, item);
        }
        specimen.LaunchStarted();
    }

    void Reserve(Cell cell, bool freezesContent)
    {
        cell.LockBonus(this);
        cell.LockFalling(this);
        if (!freezesContent || cell.Content is not { } content)
            return;

        content.IsIndestructible = true;
        content.FallModule.Enabled = false;
        content.MoveModule.Enabled = false;
    }

    /// <summary>False when items are left that wait for the end of a turn.</summary>
    bool PostLaunchProcessLaunchIntention(DelayedLaunch launch)
    {
        if (!launch.Request.IsAvailable)
        {
            launch.Logic.LaunchFinished();
            WithdrawIntention(launch.Request, shouldRollBackPreparedCount: true);
        }
        else if (GenerateBehaviour.HasFlag(GenerateBehaviourEnum.OnTurnEnd))
        {
            delayedLaunches.Add(launch);
            return false;
        }
        else if (GenerateBehaviour.HasFlag(GenerateBehaviourEnum.OnGeneratorLogicCall))
        {
            launch.Logic.RequestPartiallyRejected(launch.Request);
            WithdrawIntention(launch.Request, shouldRollBackPreparedCount: false);
        }
        return true;
    }

    void TryDestroyAllGenerators()
    {
        if (CanGeneratorCreateAnotherItem)
            return;

        var spent = generators.ToList();
        generators.Clear();
        spent.ForEach(DestroyGenerator);
    }

    void DestroyGenerator(BoardObject generator)
    {
        generator.IsAllowedToRecharge = false;
        generator.Health = 1;
        generator.UpdateView();
        generator.UseModule.Enabled = false;
        (generator.UseModule.ExternalLogic as GeneratorLogic)?.Destroyed(generator);
        board.DamageManager.DirectBoardObjectHit(generator, isNeedCheckTargets: false, isForcedDamage: true);
    }

    void OnPreTargetsUpdated(ITarget target, int? count)
    {
        if (DeathBehaviour.HasFlag(DeathBehaviourEnum.OnPreTargetsUpdated) && target.IsTarget(targetData))
            TryDestroyAllGenerators();
    }

    /// <summary>A launch that still finds no cell goes to the end of the list, and the others wait for the next turn.</summary>
    void OnTurnEnded(bool isFakeTurn)
    {
        while (delayedLaunches is [var launch, ..])
        {
            delayedLaunches.RemoveAt(0);
            if (!TryBeginLaunch(launch.Request, launch.Generator, launch.Logic))
                return;
        }
    }

    /// <summary>What a killed generator still held returns to the budget, so that the others can make up for it.</summary>
    void OnPreKill(BoardObject killed)
    {
        generators.Remove(killed);
        if (busyGenerators.Remove(killed))
            GeneratorDying?.Invoke(killed);

        foreach (var launch in delayedLaunches.FindAll(launch => launch.Generator == killed))
        {
            delayedLaunches.Remove(launch);
            WithdrawIntention(launch.Request, shouldRollBackPreparedCount: true);
        }
    }

    sealed record DelayedLaunch(LaunchRequest Request, BoardObject Generator, GeneratorLogic Logic);
}
