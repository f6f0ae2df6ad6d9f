namespace Modules.Match3;

/// <summary>What is known about a turn that is settling.</summary>
public sealed class EndTurnInfo
{
    /// <summary>Something still flies to a goal.</summary>
    public bool IsWaitingForTargets { get; set; }

    public bool IsNothingDestroying { get; set; }

    /// <summary>The last search for matches found none.</summary>
    public bool IsNothingMatching { get; set; }

    public bool IsFalling { get; set; }

    public bool IsInStatic => !IsFalling && IsNothingMatching && IsNothingDestroying && !IsWaitingForTargets;

    public void Reset()
    {
        IsWaitingForTargets = false;
        IsNothingDestroying = false;
        IsNothingMatching = false;
        IsFalling = false;
    }
}
