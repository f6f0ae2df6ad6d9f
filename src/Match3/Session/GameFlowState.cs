namespace Modules.Match3;

/// <summary>The state of the level in play.</summary>
public enum GameFlowState : ushort
{
    None = 0,
    InProcess = 1,
    LevelCompleted = 2,

    /// <summary>Out of moves with goals left; the player may still buy more.</summary>
    NoMoreTurns = 3,
    LevelFailed = 4,
}
