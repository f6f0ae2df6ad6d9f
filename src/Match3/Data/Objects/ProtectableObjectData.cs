namespace Modules.Match3.Data;

/// <summary>Base of the records that can carry layers: a cell and a board object.</summary>
public class ProtectableObjectData : IEquatable<ProtectableObjectData>
{
    /// <summary>The layers in the order in which they are made; null or empty for none.</summary>
    public List<ProtectionData>? Protections;

    public ProtectableObjectData() { }

    /// <summary>A snapshot of the layers on a live cell or object.</summary>
    public ProtectableObjectData(ProtectableObject obj) : this(obj.Protections) { }

    /// <summary>A snapshot of live layers.</summary>
    public ProtectableObjectData(List<Protection>? protections)
    {
        if (protections is { Count: > 0 })
            Protections = protections.ConvertAll(protection => new ProtectionData(protection));
    }

    public bool Equals(ProtectableObjectData? that) =>
        that is not null && CollectionUtility.AreCollectionsEqualByIEquatable(Protections, that.Protections);
}
