using Modules.Match3;

namespace Quenlith;

/// <summary>Makes a start booster free for a time, or extends that time.</summary>
public sealed class AddInfinityInitialBooster(InitialBoosterType boosterType, float durationInSeconds, int count = 1) : ProductEntity(count)
{
    public InitialBoosterType BoosterType => boosterType;

    /// <summary>A booster that is still locked stays so.</summary>
    public override bool IsAvailable => !BoostersSettingsManager.Instance.IsInitialBoosterLocked(boosterType);

    public override void Apply() =>
        BoostersSettingsManager.Instance.StartOrExtendInfinityMode(boosterType, TimeSpan.FromSeconds(durationInSeconds));

    public override string GetName() => $"\"{AnalyticsKeys.GetBoosterID(boosterType)}\": {Count}";
}
