namespace Modules.Match3.Data;

/// <summary>Bring artifacts of a kind to their exits.</summary>
public class ArtifactTargetData : TargetData
{
    public ObjectType ObjectType;

    /// <summary>The most of them on the board at once.</summary>
    public ushort MaxArtifacts;

    /// <summary>The player's matches that pass before the next one is asked for.</summary>
    public ushort Delay;

    /// <summary>Whether more may come while the board already holds as many as are still needed.</summary>
    public bool Overdraft;

    public ArtifactTargetData() { }

    public ArtifactTargetData(ObjectType objectType, ushort count, ushort maxOnBoard, ushort delayToSpawn, bool overdraftAllowed)
        : base(count)
    {
        ObjectType = objectType;
        MaxArtifacts = maxOnBoard;
        Delay = delayToSpawn;
        Overdraft = overdraftAllowed;
    }

    public override bool IsValidObject(BoardObject boardObject) => boardObject.ObjectType == ObjectType;

    public override bool IsSpecialUpdatedTarget() => true;

    public override ArtifactTargetData Clone() => new(ObjectType, Count, MaxArtifacts, Delay, Overdraft);
}
