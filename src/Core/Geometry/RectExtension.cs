using System.Numerics;
using Engine;

namespace Modules.Geometry;

/// <summary>Rectangles made larger or smaller. Not used by the game.</summary>
public static class RectExtension
{
    public static Rect ScaleSizeBy(this Rect rect, float scale) => rect.ScaleSizeBy(scale, rect.Center);

    /// <summary>Multiplies the distance of every edge from the point; a negative scale gives a negative size.</summary>
    public static Rect ScaleSizeBy(this Rect rect, float scale, Vector2 pivotPoint) =>
        new((rect.Min - pivotPoint) * scale + pivotPoint, (rect.Max - pivotPoint) * scale + pivotPoint);
}
