using Modules.Match3;

namespace Quenlith;

/// <summary>Adds start boosters to the stock, and selects that booster for the next level.</summary>
public sealed class AddInitialBooster(InitialBoosterType boosterType, int count) : ProductEntity(count)
{
    public InitialBoosterType BoosterType => boosterType;

    public override void Apply()
    {
        var inventory = BoostersSettingsManager.Instance;
        inventory.SelectInitialBooster(boosterType);
        inventory.AddInitialBoostersCount(boosterType, Count);
    }

    public override string GetName() => $"\"{AnalyticsKeys.GetBoosterID(boosterType)}\": {Count}";
}
