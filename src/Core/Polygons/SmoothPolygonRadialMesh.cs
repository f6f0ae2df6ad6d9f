using System.Numerics;
using Engine;

namespace Modules.Polygons;

/// <summary>A filled polygon with holes, all rounded with one radius before they are padded. Not used by the game.</summary>
public sealed class SmoothPolygonRadialMesh : SmoothFillMeshBase
{
    public const float DefaultSmoothRadius = 8;

    [field: Stored]
    public float SmoothRadius { get; set => Change(ref field, value); } = DefaultSmoothRadius;

    protected override bool IsSmoothingOff => Padding == 0 && SmoothRadius == 0;

    public override void RefreshSmoothToDefault()
    {
        base.RefreshSmoothToDefault();
        SmoothRadius = DefaultSmoothRadius;
    }

    protected override Vector2[] SmoothCorner(Corner corner, bool isHole)
    {
        var arc = corner.ArcAt(SmoothRadius / corner.Sin, SmoothRadius + corner.Turn * PaddingOf(isHole));
        return arc.Radius <= 0 ? [arc.Center - corner.Bisector * arc.Radius] : PointsOf(corner, arc);
    }
}
