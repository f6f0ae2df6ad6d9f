using Engine;

namespace Modules.Match3.Blueprints;

/// <summary>One kind of layer: its rules at each health, where it lies and in which order.</summary>
public sealed class ProtectionBlueprint : Asset
{
    /// <summary>The rules at health 1, 2 and so on; at least one.</summary>
    public List<ProtectionProperties> properties = [];

    public AppliableFor AppliableFor { get; init; } = AppliableFor.BoardObjects;

    /// <summary>Of several layers the highest takes the hits; those above 0 are drawn over what they cover.</summary>
    public int Priority { get; init; }

    /// <summary>Whether a layer on a cell takes hits instead of the cell's content.</summary>
    public bool IsAboveContent { get; init; }

    public bool HaveColor { get; init; }

    /// <summary>Set only for kinds that spread by themselves.</summary>
    public SpreadableProtectionLogic? SpreadLogic { get; init; }

    /// <summary>How the kind looks.</summary>
    public VisualSettings Visual { get; set; } = new();

    public int MaxHp => properties.Count;

    /// <summary>The rules at a health; the nearest ones for a health that the kind cannot have.</summary>
    public ProtectionProperties this[int hp] => properties[Math.Clamp(hp - 1, 0, properties.Count - 1)];
}
