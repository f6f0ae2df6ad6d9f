namespace Stage.Bot;

/// <summary>The result of one play, passed between processes as JSON.</summary>
sealed record PlayResult(PlayRequest Request)
{
    public Outcome Outcome { get; init; }

    /// <summary>At the moment of winning, before any finale.</summary>
    public int MovesLeft { get; init; }

    /// <summary>The moves spent until the end or the fault.</summary>
    public int Moves { get; init; }

    public string? Fault { get; init; }

    /// <summary>From opening the level until it is closed again.</summary>
    public int Frames { get; init; }

    public double RealSeconds { get; init; }

    public string Log { get; init; } = "";
}
