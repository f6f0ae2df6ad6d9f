namespace Modules.Match3.Data;

/// <summary>A wall on one side of a cell.</summary>
public class WallObjectData : BorderObjectData
{
    public WallType WallType = WallType.Bamboo;
    public Direction Direction = Direction.Left;

    public WallObjectData() => X = Y = -1;

    public WallObjectData(Wall wall) : base(wall.DependentCell!)
    {
        WallType = wall.Type;
        Direction = wall.Direction;
    }
}
