namespace Modules.Match3.Data;

/// <summary>One layer on a cell or an object.</summary>
public class ProtectionData : IEquatable<ProtectionData>
{
    public ProtectionType ProtectionType;

    /// <summary>The hits that it takes.</summary>
    public int Health;

    /// <summary>Only hits of this colour count on a coloured layer.</summary>
    public ObjectColor Color;

    public ProtectionData() { }

    public ProtectionData(ProtectionData that)
    {
        ProtectionType = that.ProtectionType;
        Health = that.Health;
        Color = that.Color;
    }

    /// <summary>A snapshot of a live layer.</summary>
    public ProtectionData(Protection protection)
    {
        ProtectionType = protection.ProtectionType;
        Health = protection.Health;
        Color = protection.Color;
    }

    public bool Equals(ProtectionData? that) =>
        that is not null && ProtectionType == that.ProtectionType && Health == that.Health && Color == that.Color;
}
