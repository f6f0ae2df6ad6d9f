namespace Stage.Bot;

/// <summary>How a play ended.</summary>
enum Outcome
{
    /// <summary>Not over yet, or stopped by a fault.</summary>
    Undecided,
    Won,
    Lost,
}
