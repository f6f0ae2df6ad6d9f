namespace Modules.Story;

/// <summary>What the skip button does.</summary>
public enum StateSkipType
{
    /// <summary>Runs the game as fast as it can.</summary>
    Jump = 0,

    /// <summary>Runs it at the speed that the state names.</summary>
    Speed = 1,

    /// <summary>Jumps behind a transition.</summary>
    Fade = 2,

    None = 3,
}
