using System.Numerics;
using Engine;

namespace Modules.Polygons;

/// <summary>A filled polygon with holes, all rounded by arcs that touch their padded edges.</summary>
public sealed class SmoothPolygonMesh : SmoothFillMeshBase
{
    public const float DefaultMargin = 3;
    public const float DefaultSmoothRadius = 8;

    /// <summary>Widens the arcs of outward corners.</summary>
    [field: Stored]
    public float Margin { get; set => Change(ref field, value); } = DefaultMargin;

    [field: Stored]
    public float SmoothRadius { get; set => Change(ref field, value); } = DefaultSmoothRadius;

    protected override bool IsSmoothingOff => Padding == 0 && SmoothRadius == 0;

    public override void RefreshSmoothToDefault()
    {
        base.RefreshSmoothToDefault();
        Margin = DefaultMargin;
        SmoothRadius = DefaultSmoothRadius;
    }

    protected override Vector2[] SmoothCorner(Corner corner, bool isHole)
    {
        var arc = MarginArcOf(corner, isHole, SmoothRadius, Margin);
        return arc.Radius <= 0 ? [corner.Point + corner.Bisector * corner.ShiftFor(PaddingOf(isHole))] : PointsOf(corner, arc);
    }
}
