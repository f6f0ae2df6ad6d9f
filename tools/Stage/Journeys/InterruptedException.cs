namespace Stage.Journeys;

/// <summary>Thrown between two frames to abandon whatever the player is doing, because an interruption is due.</summary>
sealed class InterruptedException : Exception;
