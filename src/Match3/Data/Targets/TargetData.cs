using Engine;
using Engine.Storage;

namespace Modules.Match3.Data;

/// <summary>One goal of a level. The level keeps its goals as they are; play counts on copies.</summary>
[StoredKinds(
    LevelData.Module,
    typeof(ObjectTargetData),
    typeof(ArtifactTargetData),
    typeof(HeartsTargetData),
#pragma warning disable CS0618 // Old levels still hold it.
    typeof(MailTargetData),
#pragma warning restore CS0618
    typeof(ProtectionTargetData),
    typeof(UnderTileTargetData))]
public abstract class TargetData
{
    /// <summary>What is still to be collected, or what a growing goal has reached.</summary>
    [Stored] protected ushort Count;

    protected TargetData() { }

    protected TargetData(ushort count) => Count = InitialCount = count;

    /// <summary>The count when this record was made.</summary>
    public ushort InitialCount { get; }

    public virtual ushort TargetCount
    {
        get => Count;
        set => Count = value;
    }

    public virtual bool IsTargetDone => Count == 0;

    /// <summary>Whether the object makes its cell worth aiming at. What counts for the goal is decided by <see cref="ITarget.IsTarget"/>.</summary>
    public abstract bool IsValidObject(BoardObject boardObject);

    /// <summary>Whether the goal can make progress in a turn that collects nothing, as artifacts reach their exits.</summary>
    public virtual bool IsSpecialUpdatedTarget() => false;

    public virtual TargetData Clone() => throw new NotImplementedException($"Clone() not implemented for {GetType().FullName}");
}
