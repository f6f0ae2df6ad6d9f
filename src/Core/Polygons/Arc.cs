using System.Numerics;

namespace Modules.Polygons;

/// <summary>A circular arc between two directions from its centre, used to round a corner.</summary>
public readonly record struct Arc(Vector2 Center, float Radius, Vector2 From, Vector2 To)
{
    /// <summary>The end points of that many segments, spaced evenly along the chord and projected onto the circle.</summary>
    public Vector2[] Points(int segments)
    {
        var points = new Vector2[segments + 1];
        for (var i = 0; i <= segments; i++)
            points[i] = Center + Corner.Unit(Vector2.Lerp(From, To, (float)i / segments)) * Radius;
        return points;
    }
}
