namespace Quenlith.Match3;

/// <summary>What a homing rocket carries; <see cref="Target"/> is the plain hit.</summary>
public enum TargetObjectType : byte
{
    None = 0,
    Bomb = 1,
    Target = 2,
    Rocket = 3,
    Carpet = 4,
}
