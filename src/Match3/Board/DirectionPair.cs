using System.Numerics;

namespace Modules.Match3;

/// <summary>The directions in which a way comes into a cell and leaves it.</summary>
public class DirectionPair
{
    public Vector3 firstDirection;
    public Vector3 secondDirection;
}
