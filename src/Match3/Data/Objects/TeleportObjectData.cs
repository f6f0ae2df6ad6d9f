namespace Modules.Match3.Data;

/// <summary>One end of a teleport pair on one side of a cell.</summary>
public class TeleportObjectData : BorderObjectData
{
    public TeleportType TeleportType = TeleportType.In;

    /// <summary>An In and an Out of one ID form a pair.</summary>
    public int ID = -1;

    public Direction Direction = Direction.None;

    public TeleportObjectData() => X = Y = -1;

    public TeleportObjectData(Teleport teleport) : base(teleport.DependentCell!)
    {
        TeleportType = teleport.TeleportType;
        ID = teleport.Id;
        Direction = teleport.Direction;
    }
}
