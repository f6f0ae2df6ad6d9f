/*
 * When applied, passes its count to the booster manager, which adds it to the stored stock and
 * tells listeners the new total.
 */
using Modules.Match3;

namespace Quenlith;

/// <summary>Adds tools to the stock.</summary>
public sealed class AddInLevelBoosterProduct(InLevelBoosterType boosterType, int count) : ProductEntity(count)
{
    public InLevelBoosterType BoosterType => boosterType;

    public override void Apply() => BoostersSettingsManager.Instance.AddInLevelBooster(boosterType, Count);

    public override string GetName() => $"\"{AnalyticsKeys.GetBoosterID(boosterType)}\": ${Count}";
}
