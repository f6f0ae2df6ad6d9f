namespace Stage.Journeys;

/// <summary>The live managed memory at the start of a level.</summary>
/// <param name="Sitting">The number of game starts so far; each start frees what the previous run held.</param>
readonly record struct MemorySample(long Bytes, int Sitting, int LevelsWon);
