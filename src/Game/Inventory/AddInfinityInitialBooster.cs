using Modules.Match3;

namespace Quenlith;

/// <summary>Makes a start booster free for a time, or extends that time. Not used by the game.</summary>
public sealed class AddInfinityInitialBooster(InitialBoosterType boosterType, float durationInSeconds, int count = 1) : ProductEntity(count)
{
    public override void Apply() =>
        BoostersSettingsManager.Instance.StartOrExtendInfinityMode(boosterType, TimeSpan.FromSeconds(durationInSeconds));

    public override string GetName() => $"\"{AnalyticsKeys.GetBoosterID(boosterType)}\": {Count}";
}
