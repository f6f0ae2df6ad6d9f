namespace Quenlith.Tutorial;

/// <summary>The state of a level tutorial.</summary>
public enum TutorialState
{
    None = 0,

    /// <summary>Requested; it may hold the board's input.</summary>
    Waiting = 1,

    /// <summary>Shown, and waiting for the player.</summary>
    Run = 2,
}
