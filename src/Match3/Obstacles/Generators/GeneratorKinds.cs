using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>The kinds of generators that a level can have, on the board, out of spawners or out of other generators, and their managers.</summary>
sealed class GeneratorKinds(Board board)
{
    readonly OrderedDictionary<ObjectType, GeneratorLogic> generatorManagerCreationRequests = [];
    readonly Dictionary<ObjectType, GeneratorManager> generatorManagers = [];

    public GeneratorManager this[ObjectType type] => generatorManagers[type];

    /// <summary>Whether an item is on its way to the cell.</summary>
    public bool HaveReserved(Cell cell) => generatorManagers.Values.Any(cell.IsBonusLockContainsLocker);

    /// <summary>Collects the kinds, and gives their default data to generators that have none.</summary>
    public void CreateGeneratorManagersAndPreProcessCellData(LevelData levelData)
    {
        foreach (var cell in levelData.Board!.Cells!)
        {
            Examine(cell.Content);
            if (cell is { HaveSpawner: true, CustomSpawnData.Objects: { } rows })
                Array.ForEach(rows, row => Examine(row.ObjectData));
        }
    }

    public void AddManagers()
    {
        foreach (var (type, logic) in generatorManagerCreationRequests)
        {
            generatorManagers[type] = board.Add<GeneratorManager>();
            generatorManagers[type].Init(logic.FindCorrespondingTargetData(board.TargetManager.LevelProgress), type);
        }
        generatorManagerCreationRequests.Clear();
    }

    void Examine(BoardObjectData? data)
    {
        Note(data);
        if (data?.externalData is GeneratorData contents)
            contents.Objects.ForEach(row => Note(row.ObjectData));
    }

    void Note(BoardObjectData? data)
    {
        if (data is null || GeneratorLogic.AllOf(data.Type).FirstOrDefault() is not { } logic)
            return;

        generatorManagerCreationRequests.TryAdd(data.Type, logic);
        if ((data.externalData as GeneratorData).IsNullOrEmpty())
            data.externalData = logic.CreateDefaultData();
    }
}
