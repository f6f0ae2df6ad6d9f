using System.Numerics;
using Engine;

namespace Modules.Polygons;

/// <summary>A filled polygon that keeps its corners, with holes whose rounding begins at a set distance from each corner.</summary>
public sealed class SmoothPolygonConjugateMesh : SmoothFillMeshBase
{
    public const float DefaultSmoothAreaRadius = 15;
    public const float DefaultShapePreferedRadius = 4;

    /// <summary>From a corner to where its arc meets the edges.</summary>
    [field: Stored]
    public float SmoothAreaRadius { get; set => Change(ref field, value); } = DefaultSmoothAreaRadius;

    /// <summary>An arc no larger than this is replaced by one that touches the padded edges.</summary>
    [field: Stored]
    public float ShapePreferedRadius { get; set => Change(ref field, Math.Max(value, 0)); } = DefaultShapePreferedRadius;

    protected override bool IsSmoothingOff => Padding == 0 && SmoothAreaRadius == 0;

    public override void RefreshSmoothToDefault()
    {
        base.RefreshSmoothToDefault();
        SmoothAreaRadius = DefaultSmoothAreaRadius;
        ShapePreferedRadius = DefaultShapePreferedRadius;
    }

    protected override Vector2[] SmoothCorner(Corner corner, bool isHole)
    {
        if (!isHole)
            return [corner.Point];

        var arc = corner.ConjugateArc(PaddingOf(isHole), SmoothAreaRadius, ShapePreferedRadius);
        return arc.Radius == 0 ? [arc.Center] : PointsOf(corner, arc);
    }
}
