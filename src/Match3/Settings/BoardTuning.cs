namespace Modules.Match3;

/// <summary>Builds the settings as the game is tuned: a plain turn is at rest about a second after the swipe.</summary>
static class BoardTuning
{
    internal static Settings Build() => new()
    {
        Name = Settings.AssetName,
        Match3SceneName = "Match3Scene",
        BoardWidth = 9,
        BoardHeight = 9,
        BigBoardMaskAlphaSize = 60,

        // Each cell of a fall takes whole frames: five, then four, then three.
        StraightFallingDuration = 0.083f,
        FallingAccelerationPerCell = 0.0166f,
        CellsForMaxFallingSpeed = 2,

        // A column falls close together, and new pieces follow it without a gap.
        DelayBetweenYFalling = 0.015f,
        IsSpawnAccumulateCombo = true,

        // Long enough to see a piece land before it takes part in a cascade. The second must outlast a swap, which starts a fall:
        // that fall is to end after the swap's match.
        OneObjectFellEventDelay = 0.2f,
        AllObjectsFellEventDelay = 0.23f,
    };
}
