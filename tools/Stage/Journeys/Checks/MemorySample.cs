namespace Stage.Journeys;

/// <summary>The live managed memory at the start of a level.</summary>
/// <param name="Sitting">Counts the starts of the game; each frees what the last one held.</param>
readonly record struct MemorySample(long Bytes, int Sitting, int LevelsWon);
