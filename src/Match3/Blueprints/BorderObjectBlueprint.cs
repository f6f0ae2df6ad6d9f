using Engine;

namespace Modules.Match3.Blueprints;

/// <summary>One kind of thing on the edge of a cell.</summary>
public sealed class BorderObjectBlueprint : Asset
{
    /// <summary>The hits from one damage that break it; hits from different damages never add up.</summary>
    public int MaxHealth { get; init; } = 1;

    public BorderObjectsDamageType AppliedDamage { get; init; }

    /// <summary>Boosters whose blasts it ignores.</summary>
    public IReadOnlyList<ObjectType> IgnoreDamageFrom { get; init; } = [];

    /// <summary>How the kind looks.</summary>
    public VisualSettings Visual { get; set; } = new();
}
