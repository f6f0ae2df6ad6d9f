namespace Modules.Match3.Data;

/// <summary>What layers may lie on: a cell or an object in it.</summary>
public class ProtectableObjectData : IEquatable<ProtectableObjectData>
{
    /// <summary>The layers in the order in which they are made; null or empty for none.</summary>
    public List<ProtectionData>? Protections;

    public ProtectableObjectData() { }

    /// <summary>A snapshot of the layers on a live cell or object.</summary>
    public ProtectableObjectData(ProtectableObject obj)
    {
        if (obj.Protections.Count > 0)
            Protections = [.. obj.Protections.Select(protection => new ProtectionData(protection))];
    }

    public bool Equals(ProtectableObjectData? that) =>
        that is not null && CollectionUtility.AreCollectionsEqualByIEquatable(Protections, that.Protections);
}
