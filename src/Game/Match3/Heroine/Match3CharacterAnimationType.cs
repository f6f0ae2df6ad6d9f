namespace Quenlith.Match3;

/// <summary>What the heroine does beside the board. Those below 100 are played once, the others loop.</summary>
public enum Match3CharacterAnimationType : short
{
    None = 0,
    FirstMatch = 1,
    Match3 = 2,
    Match5 = 3,
    BoosterActivation = 4,
    TargetsUpdate = 5,
    FiveMovesLeft = 6,
    TargetDone = 7,
    Lose = 8,
    Win = 9,
    IdleDefault = 100,
    FiveMovesLeftIdle = 101,
    WinIdle = 102,
    LoseIdle = 103,
}
