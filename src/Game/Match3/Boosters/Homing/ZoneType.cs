namespace Quenlith.Match3;

/// <summary>Where a homing rocket's target lies, seen along the launch direction.</summary>
public enum ZoneType : byte
{
    None = 0,
    BackLeft = 1,
    BackRight = 2,
    CloseLeft = 3,
    CloseRight = 4,
    FarLeft = 5,
    FarRight = 6,
}
