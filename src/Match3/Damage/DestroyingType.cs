namespace Modules.Match3;

/// <summary>How far the destruction of a board object or a layer has come.</summary>
public enum DestroyingType
{
    None = 0,

    /// <summary>It was hit and is losing health.</summary>
    StepDestroying = 1,

    /// <summary>A booster destroys it whole.</summary>
    TotalDestroying = 2,
}
