namespace Modules.Match3;

/// <summary>When a hit lowers the health of an entity.</summary>
public enum DecreaseHealthResult
{
    None = 0,

    /// <summary>The health drops, and the callback runs, when the hit animation ends.</summary>
    DelayedKill = 1,

    /// <summary>Both happened before the call returned.</summary>
    InstantDecrease = 2,
}
