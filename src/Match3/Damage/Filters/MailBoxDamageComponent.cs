namespace Modules.Match3;

/// <summary>
/// A mail box counts a match or a blast once. It ignores rockets that only pass by, the blast of a booster from a match that it has
/// already counted, and everything while it is open, at health 1.
/// </summary>
public sealed class MailBoxDamageComponent : IDamageComponent
{
    readonly Dictionary<int, ObjectColor> ignoredBombsAndRocketsDamageIds = [];
    readonly TakenDamages taken = new();

    public static bool IsBombOrRocket(DamageInfo damage) =>
        damage.boosterType is BoosterType.Bomb or BoosterType.HorizontalRocket or BoosterType.VerticalRocket;

    public static bool IsBombOrRocket(BoardObject boardObject) =>
        boardObject.ObjectType is ObjectType.Bomb or ObjectType.VerticalCracker or ObjectType.HorizontalCracker;

    public bool IsDamageApplicable(int currentHealth, ObjectType objectType, DamageType objectDamageType, DamageInfo damageInfo)
    {
        if (currentHealth <= 1)
            return false;
        if (!damageInfo.damageType.HasFlag(DamageType.NeighborMatch))
            return !taken.Contains(damageInfo) && !IsPassingRocket(damageInfo) && !IsBlastOfCountedMatch(damageInfo);

        CheckBombsOrRocketsInMatch(damageInfo);
        return !taken.Contains(damageInfo);
    }

    public void OnDamageApplied(DamageType objectDamageType, DamageInfo damageInfo) => taken.Add(damageInfo);

    static bool IsPassingRocket(DamageInfo damage) =>
        damage.damageType.HasFlag(DamageType.NeighborDestroy)
        && damage.boosterType is BoosterType.Target or BoosterType.HorizontalRocket or BoosterType.TargetRocketH
            or BoosterType.VerticalRocket or BoosterType.TargetRocketV or BoosterType.DoubleDRockets;

    bool IsBlastOfCountedMatch(DamageInfo damage) =>
        IsBombOrRocket(damage) && ignoredBombsAndRocketsDamageIds.TryGetValue(damage.id, out var color) && color == damage.color;

    void CheckBombsOrRocketsInMatch(DamageInfo damage)
    {
        if (damage.matches?.Any(member => member.Color == damage.color && IsBombOrRocket(member)) == true)
            ignoredBombsAndRocketsDamageIds.TryAdd(damage.id, damage.color);
    }
}
