namespace Modules.Match3;

/// <summary>A cell's priority for a booster that is put on the board. The numbers are stored in level files.</summary>
public enum EligibleForBoosters : short
{
    NotRecommended = -1,
    Neutral = 0,
    Recommended = 1,
}
