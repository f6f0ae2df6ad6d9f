namespace Modules.Match3;

/// <summary>The tools that a player may use during a level.</summary>
public enum InLevelBoosterType
{
    None = 0,
    Trowel = 1,
    Hammer = 2,
    Rollers = 3,
}
