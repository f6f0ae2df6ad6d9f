namespace Modules.Match3;

/// <summary>The ids of the damages that an object has taken; a match beside it is counted apart from other hits under the same id.</summary>
sealed class TakenDamages
{
    readonly HashSet<int> destroyDamageIds = [];
    readonly HashSet<int> matchDamageIds = [];

    public bool Contains(DamageInfo damage) => IdsLike(damage).Contains(damage.id);

    public void Add(DamageInfo damage) => IdsLike(damage).Add(damage.id);

    HashSet<int> IdsLike(DamageInfo damage) => damage.damageType.HasFlag(DamageType.NeighborMatch) ? matchDamageIds : destroyDamageIds;
}
