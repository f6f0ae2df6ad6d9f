using Engine;

namespace Modules.Match3.Blueprints;

/// <summary>What a kind of board object may do at one health. Layers on the object can overrule some of it.</summary>
public sealed class ObjectProperties : Asset
{
    public bool CanFall { get; init; } = true;

    /// <summary>Whether it still falls while it is being destroyed, if no layer lies on it.</summary>
    public bool CanFallDuringDestruction { get; init; }

    public bool CanBeMoved { get; init; } = true;
    public bool HaveColor { get; init; }
    public bool CanBeMatched { get; init; }

    /// <summary>Whether a walking cookie stops in front of it.</summary>
    public bool IsIndestructible { get; init; }

    /// <summary>The hits that it takes, and the kind of those that it deals.</summary>
    public DamageType AppliedDamage { get; init; } = DamageType.UsualDestroy;

    public DamagePassThroughType DamagePassThroughType { get; init; } = DamagePassThroughType.DestroyPass;

    /// <summary>Whether its cell hands it every hit straight away.</summary>
    public bool IsSpecialDamageAcceptable { get; init; }

    /// <summary>Whether it ignores a line rocket that passes beside it.</summary>
    public bool IsSpecialDirectionalDamageAcceptable { get; init; }

    public bool CanStopLinearBoosters { get; init; }

    /// <summary>Its behaviour when hit; every object gets its own clone.</summary>
    public BoardObjectLogic? ExternalLogic { get; set; }

    /// <summary>The template of the projectile that its logic launches.</summary>
    public BoosterObject? ExternalBoosterObject { get; set; }

    /// <summary>Whether hits still count when all goals are done.</summary>
    public bool CanBeHitAfterGameEnd { get; init; } = true;

    public bool IsAcceptCarpetSpread { get; init; } = true;
    public bool CanSpreadCarpet { get; init; } = true;
    public bool IsAcceptWebSpread { get; init; } = true;
    public bool CanSpreadWeb { get; init; } = true;
    public bool IsAcceptOilSpread { get; init; } = true;
    public bool CanSpreadOil { get; init; } = true;
}
