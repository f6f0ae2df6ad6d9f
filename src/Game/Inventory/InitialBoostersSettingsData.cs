using Engine;
using Modules.Match3;

namespace Quenlith;

/// <summary>The level at which each start booster unlocks, and the pack that is offered when none is left.</summary>
public class InitialBoostersSettingsData : Component
{
    [Stored] Dictionary<InitialBoosterType, int> initialBoostersUnlockData = [];
    [Stored] Dictionary<InitialBoosterType, IProductEntity> initialBoostersPacks = [];

    public Dictionary<InitialBoosterType, int> InitialBoostersUnlockData => initialBoostersUnlockData;

    public Dictionary<InitialBoosterType, IProductEntity> InitialBoostersPacks => initialBoostersPacks;
}
