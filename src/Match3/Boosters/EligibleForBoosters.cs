namespace Modules.Match3;

/// <summary>How gladly a cell takes a booster that is put on the board. The numbers stand in level files.</summary>
public enum EligibleForBoosters : short
{
    NotRecommended = -1,
    Neutral = 0,
    Recommended = 1,
}
