using Engine.Platform;
using Modules.Match3;
using Quenlith;
using Quenlith.Match3;

namespace Stage.Journeys;

/// <summary>Counts the tools and start boosters: they come only with a purchase, and each use costs one unless a tutorial gives it.</summary>
sealed class StockLedger
{
    readonly Dictionary<InLevelBoosterType, int> tools =
        BoostersSettingsManager.InLevelBoosterTypes.ToDictionary(type => type, _ => BoostersSettingsManager.InLevelBoostersStartCount);

    readonly Dictionary<InitialBoosterType, int> startBoosters =
        BoostersSettingsManager.InitialBoosterTypes.ToDictionary(type => type, _ => BoostersSettingsManager.InitialBoostersStartCount);

    /// <summary>The start boosters that the level will take when its intro is over.</summary>
    List<InitialBoosterType> dueBoosters = [];

    bool isArmedToolFree;

    static BoostersSettingsManager Inventory => BoostersSettingsManager.Instance;

    internal void NoteStart()
    {
        dueBoosters = [];
        Match3Manager.Instance.OnInLevelBoosterUsed += tool => tools[tool] -= isArmedToolFree ? 0 : 1;
    }

    internal void Add(IEnumerable<ProductEntity> goods)
    {
        foreach (var product in goods)
            if (product is AddInLevelBoosterProduct tool)
                tools[tool.BoosterType] += tool.Count;
            else if (product is AddInitialBooster booster)
                startBoosters[booster.BoosterType] += booster.Count;
    }

    internal void Audit(bool isInLevel)
    {
        FollowIntro(isInLevel);
        if (Inventory.SelectedInLvlBoosterType is not InLevelBoosterType.None and var armed)
            isArmedToolFree = Inventory.IsInLevelBoosterInfinity(armed);

        foreach (var (tool, count) in tools)
            Demand(tool, count, Inventory.GetInLevelBoosterCount(tool));
        foreach (var (booster, count) in startBoosters)
            Demand(booster, count, BoostersSettingsManager.GetInitialBoostersCount(booster));
    }

    static void Demand<T>(T item, int expected, int actual)
    {
        if (actual != expected)
            throw new ScriptException($"the player has {actual} of the booster {item} in place of {expected}.");
    }

    void FollowIntro(bool isInLevel)
    {
        if (isInLevel && !TarvoMatch3ExternalManager.Instance.IsIntroOver)
        {
            dueBoosters = Inventory.GetBoostersToSpawn().FindAll(booster => !Inventory.IsInitialBoosterUnlockOnLevel(booster)
                && BoostersSettingsManager.GetInfinityInitialBoostersModeEndsTime(booster) < Clock.ProtectedUtcNow);
            return;
        }

        if (isInLevel)
            foreach (var booster in dueBoosters)
                startBoosters[booster]--;
        dueBoosters.Clear();
    }
}
