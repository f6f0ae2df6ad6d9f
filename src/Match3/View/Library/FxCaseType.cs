namespace Modules.Match3;

/// <summary>The occasion on which an entity shows an effect.</summary>
public enum FxCaseType
{
    None = 0,
    Idle = 1,
    Tap = 2,
    Damage = 3,
}
