namespace Modules.Match3;

/// <summary>Whether a hit on an object also reaches the layers of its cell.</summary>
public enum DamagePassThroughType
{
    NotPass = 0,
    DestroyPass = 1,
    AlwaysPass = 2,
}
