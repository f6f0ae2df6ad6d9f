using System.Numerics;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>
/// The logic of an object that makes items elsewhere on the board. It says when to launch, where items may go and how they get
/// there; the <see cref="GeneratorManager"/> of its kind keeps the budget and chooses the cells.
/// </summary>
public abstract class GeneratorLogic : BoardObjectLogic, IEntityLocker
{
    protected GeneratorData? data;
    protected GeneratorManager manager = null!;

    readonly IGeneratorDataCreator dataCreator;

    protected GeneratorLogic(IGeneratorDataCreator dataCreator) => this.dataCreator = dataCreator;

    protected GeneratorLogic(GeneratorLogic that) : this(that.dataCreator)
    {
        StartCell = that.StartCell;
        data = that.data?.Clone();
        GenerateBehaviour = that.GenerateBehaviour;
        DeathBehaviour = that.DeathBehaviour;
    }

    /// <summary>Whether items become the content of their cells, which are then locked while the items are under way.</summary>
    public virtual bool IsAddedAsCellContent => true;

    public GenerateBehaviourEnum GenerateBehaviour { get; init; } = GenerateBehaviourEnum.OnHit;

    public DeathBehaviourEnum DeathBehaviour { get; init; }

    /// <summary>The generator's own cell.</summary>
    public Cell StartCell { get; internal set; } = null!;

    protected static Match3ExternalManager Host => Match3LevelsManager.Host;

    /// <summary>The generator logics of a kind, from its lowest health up.</summary>
    public static IEnumerable<GeneratorLogic> AllOf(ObjectType type) =>
        Library.Blueprints?[type]?.properties.Select(rules => rules.ExternalLogic).OfType<GeneratorLogic>() ?? [];

    /// <summary>Sends one item to the cell that was chosen for it.</summary>
    public abstract void GenerateItem(Cell cell, BoardObjectData boardObjectData);

    /// <summary>Called when items of a launch have been sent. Runs on the library's logic, which has no board.</summary>
    public virtual void LaunchStarted() { }

    /// <summary>Called before the manager destroys the spent generator.</summary>
    public virtual void Destroyed(BoardObject generator) { }

    /// <summary>A new list of the cells that may take an item.</summary>
    public abstract List<Cell> GetSuitableCells();

    /// <summary>Called when all items of a launch have been sent.</summary>
    public virtual void LaunchFinished() { }

    /// <summary>Takes the items that found no cell, with <see cref="GenerateBehaviourEnum.OnGeneratorLogicCall"/>.</summary>
    public abstract void RequestPartiallyRejected(LaunchRequest request);

    /// <summary>Whether the items serve the goal, whose count then limits them.</summary>
    public abstract bool IsTargetOf(TargetData target);

    public TargetData? FindCorrespondingTargetData(IEnumerable<TargetData> targets) => targets.FirstOrDefault(IsTargetOf);

    public GeneratorData CreateDefaultData() => dataCreator.CreateDefault();

    /// <summary>Reads its cell, data and manager from the generator at the coordinates, and returns that object.</summary>
    protected BoardObject ExtractDataAndCell(Board board, int x, int y)
    {
        StartCell = board[x, y];
        var generator = StartCell.Content!;
        data = generator.ExternalData as GeneratorData;
        manager = board.GetGeneratorManager(generator.ObjectType);
        return generator;
    }

    /// <summary>The cells of the level part with a free plain piece that no swap or match is about to take away.</summary>
    protected List<Cell> GetReplacableCells(Board board, Predicate<Cell>? check = null) =>
        board.Cells(isLevelPart: true).ToList().FindAll(cell =>
            cell is { IsActiveAndNotSpawner: true, Content: { DestroyingType: DestroyingType.None, IsMatching: false, MoveModule.IsBusy: false } piece }
            && piece.CanBeReplacedWithBooster()
            && !cell.HasAboveContentProtection()
            && !cell.IsBonusLocked(this)
            && check?.Invoke(cell) != false);

    protected void GenerateItemInCell(Cell cell, BoardObjectData prototypeData, ObjectColor color) =>
        manager.Board.DamageManager.ReplaceContentWithNew(
            cell, new BoardObjectData(prototypeData.Type, color), appearAnimation: true, () => cell.Content?.UpdateProperties(), null);

    /// <summary>Flies a trail to the cell, where the item then replaces the content and takes over its colour.</summary>
    protected void SendItem(Cell hostCell, BoardObjectData item, FxType trail, CurvePlacement rise, CurvePlacement drop, FxType arrival) =>
        Animators.CurvedDropTrail(StartCell.Transform, Vector3.Zero, hostCell.Transform.Position, trail, rise, drop, () =>
        {
            Visuals.Library.Play(arrival, null, hostCell.Transform.Position);
            manager.GenerateContentInCellDelayedByDefault(hostCell, cell =>
                GenerateItemInCell(cell, item, ColorModule.GetSuitableColorFromContent(manager.Board, cell)));
        });
}
