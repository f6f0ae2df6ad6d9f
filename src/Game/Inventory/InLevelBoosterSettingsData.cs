using Engine;
using Modules.Match3;

namespace Quenlith;

/// <summary>The level at which each tool unlocks, and its packs by size.</summary>
public class InLevelBoosterSettingsData : Component
{
    public Dictionary<ProductsPacksType, Dictionary<InLevelBoosterType, IProductEntity>> inLevelBoostersPackInfos = [];

    [Stored] Dictionary<InLevelBoosterType, int> inLevelBoostersUnlockData = [];

    public Dictionary<InLevelBoosterType, int> InitialBoostersUnlockData => inLevelBoostersUnlockData;

    /// <summary>The size must be one that is sold.</summary>
    public Dictionary<InLevelBoosterType, IProductEntity> InitialBoostersPack(ProductsPacksType packsType) => inLevelBoostersPackInfos[packsType];
}
