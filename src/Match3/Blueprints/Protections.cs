using static Modules.Match3.Blueprints.ObjectsLibrary;
using static Modules.Match3.Blueprints.PropertyEffect;

namespace Modules.Match3.Blueprints;

/// <summary>Blueprints of the layers on objects and cells; the highest priority is outermost.</summary>
static class Protections
{
    const DamageType Through = DamageType.UsualDestroy | DamageType.Match;

    /// <summary>The piece still matches, which breaks the chain, but stays where it is.</summary>
    static ProtectionProperties Chained() => new()
    {
        CanFall = ForceFalse,
        CanBeMoved = ForceFalse,
        IsIndestructible = false,
        AppliedDamage = Through,
        IsAcceptWebSpread = ForceFalse,
    };

    static ProtectionProperties Web() => new()
    {
        CanFall = ForceFalse,
        CanBeMoved = ForceFalse,
        IsIndestructible = false,
        AppliedDamage = Through,
        CanObjectPlayEffect = ForceFalse,
    };

    static ProtectionProperties Frozen() => new()
    {
        CanFall = ForceFalse,
        CanBeMoved = ForceFalse,
        CanBeMatched = ForceFalse,
        IsIndestructible = false,
        AppliedDamage = Obstacles.Beside,
        CanObjectPlayEffect = ForceFalse,
        CanSpreadWeb = ForceFalse,
        IsAcceptWebSpread = ForceFalse,
        CanSpreadOil = ForceFalse,
        IsAcceptOilSpread = ForceFalse,
    };

    static ProtectionProperties Crated() => new()
    {
        CanFall = ForceFalse,
        CanBeMoved = ForceFalse,
        CanBeMatched = ForceFalse,
        IsIndestructible = false,
        AppliedDamage = Obstacles.Beside,
        IsSemiTransparent = false,
        CanObjectPlayEffect = ForceFalse,
        CanSpreadCarpet = ForceFalse,
        IsAcceptCarpetSpread = ForceFalse,
        CanSpreadWeb = ForceFalse,
        IsAcceptWebSpread = ForceFalse,
        CanSpreadOil = ForceFalse,
        IsAcceptOilSpread = ForceFalse,
    };

    static ProtectionProperties OpenSafe() => new() { AppliedDamage = Obstacles.Beside | DamageType.Match };

    /// <summary>What no match can hit must not match either, or it would match for ever.</summary>
    static ProtectionProperties ClosedSafe() => new() { CanBeMatched = ForceFalse, AppliedDamage = DamageType.None };

    /// <summary>It lies below the content and is struck through it.</summary>
    static ProtectionProperties Floor() => new() { IsIndestructible = false, AppliedDamage = Through };

    /// <summary>Laid carpet is permanent, so no damage removes it.</summary>
    static ProtectionProperties Carpet() => new() { AppliedDamage = DamageType.None };

    internal static Dictionary<ProtectionType, ProtectionBlueprint> All => new()
    {
        [ProtectionType.TarvoCrate] = OnCell(3, Crated, priority: 60, isAboveContent: true),
        [ProtectionType.Crate] = OnObject(3, Crated, priority: 50, haveColor: true),
        [ProtectionType.Ice] = OnObject(3, Frozen, priority: 40),
        [ProtectionType.Chains] = OnObject(2, Chained, priority: 30),
        [ProtectionType.Web] = new() { Priority = 20, SpreadLogic = new WebProtectionLogic(), properties = [Web()] },
        [ProtectionType.Safe] = new() { Priority = 10, properties = [OpenSafe(), ClosedSafe()] },
        [ProtectionType.Oil] = new() { AppliableFor = AppliableFor.Cells, SpreadLogic = new OilProtectionLogic(), properties = [Floor()] },
        [ProtectionType.Grass] = OnCell(2, Floor, priority: -10),
        [ProtectionType.Tile] = OnCell(2, Floor, priority: -20),
        [ProtectionType.Carpet] = OnCell(1, Carpet, priority: -30),
    };

    static ProtectionBlueprint OnObject(int health, Func<ProtectionProperties> rules, int priority, bool haveColor = false) =>
        new() { Priority = priority, HaveColor = haveColor, properties = Health(health, rules) };

    static ProtectionBlueprint OnCell(int health, Func<ProtectionProperties> rules, int priority, bool isAboveContent = false) => new()
    {
        AppliableFor = AppliableFor.Cells,
        Priority = priority,
        IsAboveContent = isAboveContent,
        properties = Health(health, rules),
    };
}
