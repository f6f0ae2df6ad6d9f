namespace Modules.Match3.Data;

/// <summary>Clear the layers of a kind, or lay so many of them.</summary>
public class ProtectionTargetData : TargetData
{
    public ProtectionType ProtectionType;

    /// <summary>Whether the count grows towards <see cref="TargetMaxCount"/> instead of falling to 0.</summary>
    public bool IsIncreasable;

    public ushort TargetMaxCount;

    public ProtectionTargetData() { }

    public ProtectionTargetData(ProtectionType protectionType, bool isIncreasable, ushort neededCount, ushort count) : base(count)
    {
        ProtectionType = protectionType;
        IsIncreasable = isIncreasable;
        TargetMaxCount = neededCount;
    }

    public override bool IsTargetDone => IsIncreasable ? Count >= TargetMaxCount : base.IsTargetDone;

    public override bool IsValidObject(BoardObject boardObject) => true;

    public override ProtectionTargetData Clone() => new(ProtectionType, IsIncreasable, TargetMaxCount, Count);
}
