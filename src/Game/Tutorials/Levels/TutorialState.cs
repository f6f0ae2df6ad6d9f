namespace Quenlith.Tutorial;

/// <summary>How far a level tutorial has come.</summary>
public enum TutorialState
{
    None = 0,

    /// <summary>Requested; it may hold the board's input.</summary>
    Waiting = 1,

    /// <summary>Shown, and waiting for the player.</summary>
    Run = 2,
}
