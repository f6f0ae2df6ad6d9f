namespace Modules.Match3;

/// <summary>The kinds of hits, as a set: what a hit is, and what a thing can be hit by.</summary>
[Flags]
public enum DamageType : byte
{
    None = 0,
    UsualDestroy = 1,
    NeighborMatch = 2,
    NeighborDestroy = 4,
    ColorBallAoe = 8,
    Match = 16,
    AnyDamage = 31,
}
