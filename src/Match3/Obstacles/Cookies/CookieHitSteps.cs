namespace Modules.Match3;

/// <summary>How many steps a hit on a cookie's cell earns.</summary>
static class CookieHitSteps
{
    const int OrdinaryDamage = 1;
    const int BoosterDamage = 2;

    /// <summary>The steps, 0 for a hit that doesn't count, and the tool whose hits add up under one id.</summary>
    internal static (int Steps, InLevelBoosterType Tool) Of(DamageInfo hit)
    {
        var tool = hit.inLevelBoosterType;
        if (StepsFromNeighbor(hit) is { } steps)
            return (steps, tool);
        if (tool == InLevelBoosterType.None)
            return (StepsFromKind(hit.type), tool);
        if (hit.cell?.Content is { IsBooster: true })
            return (IsDoubleDamagedBooster(hit.type) ? BoosterDamage : OrdinaryDamage, InLevelBoosterType.None);
        return (tool == InLevelBoosterType.Trowel ? OrdinaryDamage : BoosterDamage, tool);
    }

    static bool IsDoubleDamagedBooster(ObjectType type) =>
        type is ObjectType.Bomb or ObjectType.VerticalCracker or ObjectType.HorizontalCracker or ObjectType.ColorBall or ObjectType.DoubleBomb;

    /// <summary>Null for a hit that does not come from a cell beside the cookie.</summary>
    static int? StepsFromNeighbor(DamageInfo hit)
    {
        if (hit.cell is null)
            return null;
        if (hit.damageType.HasFlag(DamageType.NeighborDestroy))
            return hit.boosterType == BoosterType.TotalDestroy || hit.type == ObjectType.Cookie ? OrdinaryDamage : 0;
        return hit.damageType.HasFlag(DamageType.NeighborMatch) || hit.damageType == DamageType.ColorBallAoe ? OrdinaryDamage : null;
    }

    static int StepsFromKind(ObjectType type) =>
        IsDoubleDamagedBooster(type) ? BoosterDamage
        : type is ObjectType.RocketBooster or ObjectType.ToyRocket or ObjectType.Cookie ? OrdinaryDamage
        : 0;
}
