namespace Modules.Match3;

/// <summary>Builds the settings with the pace that the game plays at: a plain turn is at rest about a second after the swipe.</summary>
static class BoardPace
{
    internal static Settings Build() => new()
    {
        Name = Settings.AssetName,

        // Each cell of a fall takes whole frames: five, then four, then three.
        StraightFallingDuration = 0.083f,
        FallingAccelerationPerCell = 0.0166f,
        CellsForMaxFallingSpeed = 2,

        // A column falls close together, and new pieces follow it without a gap.
        DelayBetweenYFalling = 0.015f,
        IsSpawnAccumulateCombo = true,

        // Long enough to see a piece land before it takes part in a cascade.
        OneObjectFellEventDelay = 0.2f,
        AllObjectsFellEventDelay = 0.1f,
    };
}
