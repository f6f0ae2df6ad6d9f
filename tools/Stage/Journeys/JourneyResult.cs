namespace Stage.Journeys;

/// <summary>The stories ended, the levels won and the bursts played on a journey, and the fault that ended it early, if any.</summary>
sealed record JourneyResult(int Stories, int Levels, int Bursts, string? Fault);
