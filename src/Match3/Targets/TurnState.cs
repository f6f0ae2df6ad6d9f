namespace Modules.Match3;

/// <summary>How a turn ended.</summary>
public enum TurnState : ushort
{
    None = 0,

    /// <summary>Something is still on its way to a goal, so the turn goes on.</summary>
    Intermediate = 1,
    Final = 2,

    /// <summary>The settling after the level's start.</summary>
    Fake = 3,
    TargetsComplete = 4,
}
