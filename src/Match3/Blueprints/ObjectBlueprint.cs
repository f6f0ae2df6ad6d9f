using Engine;

namespace Modules.Match3.Blueprints;

/// <summary>One kind of board object: its rules at each health, and those that don't depend on health.</summary>
public sealed class ObjectBlueprint : Asset
{
    /// <summary>The rules at health 1, 2 and so on; at least one.</summary>
    public List<ObjectProperties> properties = [];

    /// <summary>Whether spawned objects start at full health, whatever was requested.</summary>
    public bool ShouldInitializeWithMaximumHp { get; init; }

    /// <summary>Whether a killed object comes back at full health instead of leaving the board.</summary>
    public bool IsRechargable { get; init; }

    public bool IsArtifact { get; init; }

    /// <summary>False when the object is hit as soon as its last layer is gone.</summary>
    public bool CanExistWithoutProtection { get; init; } = true;

    /// <summary>Set only for kinds that cover several cells.</summary>
    public BigObjectSettings? BigObjectSettings { get; init; }

    /// <summary>How the kind looks.</summary>
    public VisualSettings Visual { get; set; } = new();

    public int MaxHp => properties.Count;

    public bool IsBigObject => BigObjectSettings is not null;

    public bool IsBigArtifact => IsArtifact && IsBigObject;

    /// <summary>The rules at a health; the nearest ones for a health that the kind cannot have.</summary>
    public ObjectProperties this[int hp] => properties[Math.Clamp(hp - 1, 0, properties.Count - 1)];
}
