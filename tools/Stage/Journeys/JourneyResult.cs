namespace Stage.Journeys;

/// <summary>The stories ended and the levels won on a journey, and the fault that ended it early, if any.</summary>
sealed record JourneyResult(int Stories, int Levels, string? Fault);
