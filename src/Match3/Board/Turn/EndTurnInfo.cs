namespace Modules.Match3;

/// <summary>What is known about a turn that is settling.</summary>
public sealed class EndTurnInfo
{
    /// <summary>Whether something is still flying to a goal.</summary>
    public bool IsWaitingForTargets { get; set; }

    public bool IsNothingDestroying { get; set; }

    /// <summary>Whether the last search found no match.</summary>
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
