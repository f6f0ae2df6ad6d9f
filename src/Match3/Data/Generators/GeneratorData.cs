using Modules.Logging;

namespace Modules.Match3.Data;

/// <summary>What a generator object makes: weighted rows, called slots, and how many of them one draw picks.</summary>
public class GeneratorData : ExternalBoardObjectData, IEquatable<GeneratorData>
{
    public List<GeneratedBoardObjectData> Objects = [];
    public int UsedSlotsCount;

    public GeneratorData() { }

    public GeneratorData(int usedSlotsCount, List<GeneratedBoardObjectData> list)
    {
        Objects = list.ConvertAll(slot => slot.Clone());
        if (Objects.Count == 0)
        {
            CustomDebug.LogError("Match 3: There is an empty generator! It's not critical, but this is a design error for sure!");
            return;
        }

        UsedSlotsCount = usedSlotsCount;
        if (usedSlotsCount != 0 && usedSlotsCount <= Objects.Count)
            return;

        CustomDebug.LogWarning("Match 3: Some generators have wrong spawn settings! Corrected to max possible values!");
        UsedSlotsCount = Objects.Count;
    }

    public GeneratorData(GeneratorData that) : this(that.UsedSlotsCount, that.Objects) { }

    public override GeneratorData Clone() => new(this);

    public HashSet<ObjectType> GetGeneratedObjectTypes() =>
        [.. Objects.Where(slot => slot.ObjectData is { Type: not ObjectType.None }).Select(slot => slot.ObjectData!.Type)];

    /// <summary>Draws slots, each at most once, and returns their objects, up to the given number. Copies share one record.</summary>
    public List<BoardObjectData?> GenerateObjects(int maxGeneratedItems)
    {
        var result = new List<BoardObjectData?>();
        var taken = new HashSet<int>();
        while (maxGeneratedItems > 0 && taken.Count < UsedSlotsCount && PickFreeSlot(taken) is { } id)
        {
            taken.Add(id);
            var slot = Objects[id];
            for (var left = Match3LevelsManager.Instance.RandomRange(slot.MinCount, slot.MaxCount + 1); left > 0; left--)
            {
                result.Add(slot.ObjectData);
                if (result.Count >= maxGeneratedItems)
                    return result;
            }
        }
        return result;
    }

    /// <summary>Picks a row by weight from the level's stream. Its id is its index, or -1 if there is no row.</summary>
    public static GeneratedBoardObjectData? GetRandomObjectByChance(IEnumerable<GeneratedBoardObjectData> list, out int id)
    {
        var rows = list as IReadOnlyList<GeneratedBoardObjectData> ?? [.. list];
        var chance = Match3LevelsManager.Instance.RandomFloat * rows.Sum(row => row.Chance);
        var reached = 0f;
        for (id = 0; id < rows.Count; id++)
        {
            reached += rows[id].Chance;
            if (chance <= reached)
                return rows[id];
        }

        id = -1;
        return null;
    }

    public bool Equals(GeneratorData? that) =>
        this == that || that is not null
            && UsedSlotsCount == that.UsedSlotsCount
            && CollectionUtility.AreCollectionsEqualByIEquatable(Objects, that.Objects);

    /// <summary>Picks among all slots; a pick that hits a taken slot is repeated without that slot.</summary>
    int? PickFreeSlot(HashSet<int> taken)
    {
        var left = Enumerable.Range(0, Objects.Count).ToList();
        while (GetRandomObjectByChance(left.Select(slot => Objects[slot]), out var id) is not null)
        {
            if (!taken.Contains(left[id]))
                return left[id];
            left.RemoveAt(id);
        }
        return null;
    }
}
