namespace Modules.Match3;

/// <summary>What a wall on a cell's edge is made of. The numbers are stored in level files.</summary>
public enum WallType
{
    Bamboo = 0,
    Stone = 1,
    Iron = 2,
}
