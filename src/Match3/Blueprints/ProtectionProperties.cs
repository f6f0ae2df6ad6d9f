using Engine;

namespace Modules.Match3.Blueprints;

/// <summary>What a kind of layer does at one health: the hits that it takes, and its votes on what it covers.</summary>
public sealed class ProtectionProperties : Asset
{
    public PropertyEffect CanFall { get; init; }
    public PropertyEffect CanBeMoved { get; init; }
    public PropertyEffect CanBeMatched { get; init; }

    /// <summary>Whether it outlasts a cookie that walks over its cell.</summary>
    public bool IsIndestructible { get; init; } = true;

    public DamageType AppliedDamage { get; init; } = DamageType.AnyDamage;

    /// <summary>Whether what lies below can be seen.</summary>
    public bool IsSemiTransparent { get; init; } = true;

    /// <summary>Whether what lies below may sparkle while nothing happens.</summary>
    public PropertyEffect CanObjectPlayEffect { get; init; }

    public PropertyEffect CanSpreadCarpet { get; init; }
    public PropertyEffect IsAcceptCarpetSpread { get; init; }
    public PropertyEffect CanSpreadWeb { get; init; }
    public PropertyEffect IsAcceptWebSpread { get; init; }
    public PropertyEffect CanSpreadOil { get; init; }
    public PropertyEffect IsAcceptOilSpread { get; init; }
}
