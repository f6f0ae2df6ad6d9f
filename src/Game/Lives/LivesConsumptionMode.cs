namespace Quenlith;

/// <summary>Whether a lost level costs a life.</summary>
public enum LivesConsumptionMode
{
    Default = 0,
    InfinityLives = 1,
}
