using static Modules.Match3.Blueprints.ObjectsLibrary;

namespace Modules.Match3.Blueprints;

/// <summary>What stands in the way until matches beside it, or boosters, have worn it down.</summary>
static class Obstacles
{
    internal const DamageType Beside = DamageType.UsualDestroy | DamageType.NeighborMatch | DamageType.ColorBallAoe;

    static readonly ObjectProperties falling = new() { CanBeMoved = false, AppliedDamage = Beside };

    static readonly ObjectProperties standing = new() { CanFall = false, CanBeMoved = false, AppliedDamage = Beside };

    /// <summary>A box of four cells; each hit knocks a part off it.</summary>
    static readonly ObjectProperties box = new()
    {
        CanFall = false,
        CanBeMoved = false,
        AppliedDamage = Beside,
        DamagePassThroughType = DamagePassThroughType.NotPass,
        IsAcceptCarpetSpread = false,
        CanSpreadCarpet = false,
        IsAcceptWebSpread = false,
        CanSpreadWeb = false,
        IsAcceptOilSpread = false,
        CanSpreadOil = false,
    };

    internal static Dictionary<ObjectType, ObjectBlueprint> All => new()
    {
        [ObjectType.Pillow] = new() { properties = Health(3, standing) },
        [ObjectType.Shaving] = new() { properties = Health(1, falling) },
        [ObjectType.Gnome] = new() { properties = Health(1, falling) },
        [ObjectType.Lamp] = new() { properties = Health(1, falling) },
        [ObjectType.Gift] = new() { properties = Health(1, falling) },
        [ObjectType.MailBox] = new() { ShouldInitializeWithMaximumHp = true, properties = Health(2, falling) },
        [ObjectType.Polaroid] = new() { IsRechargable = true, properties = Health(1, standing) },
        [ObjectType.Mirror] = new() { properties = Health(1, standing) },
        [ObjectType.Candle] = new() { properties = Health(3, standing) },
        [ObjectType.DrawingsBox] = new() { BigObjectSettings = new(2, 2), properties = Health(1, box) },
        [ObjectType.PaintsBox] = new() { BigObjectSettings = new(2, 2), properties = Health(1, box) },

        // Only there to carry layers: without them it goes.
        [ObjectType.Void] = new() { CanExistWithoutProtection = false, properties = Health(1, standing) },
    };
}
