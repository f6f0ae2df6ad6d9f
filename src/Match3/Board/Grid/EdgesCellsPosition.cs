using System.Numerics;

namespace Modules.Match3;

/// <summary>The extremes of the world positions of some cells' centres. Without cells, each minimum is above its maximum.</summary>
public readonly record struct EdgesCellsPosition(float minX, float maxX, float minY, float maxY)
{
    public Vector3 Center => new((minX + maxX) / 2, (minY + maxY) / 2, 0);

    internal static EdgesCellsPosition Of(CellRange cells, bool isInactiveCellIncluding)
    {
        var min = new Vector3(float.MaxValue);
        var max = new Vector3(float.MinValue);
        foreach (var cell in cells)
        {
            if (!isInactiveCellIncluding && !cell.IsActiveAndNotSpawner)
                continue;
            min = Vector3.Min(min, cell.Transform.Position);
            max = Vector3.Max(max, cell.Transform.Position);
        }
        return new EdgesCellsPosition(min.X, max.X, min.Y, max.Y);
    }
}
