using System.Numerics;
using Engine;

namespace Modules.Polygons;

/// <summary>A band beside the padded outlines, rounded like a <see cref="SmoothPolygonMesh"/>. Not used by the game.</summary>
public sealed class SmoothStrokeMesh : SmoothStrokeMeshBase
{
    public const float DefaultMargin = SmoothPolygonMesh.DefaultMargin;
    public const float DefaultSmoothRadius = SmoothPolygonMesh.DefaultSmoothRadius;

    /// <inheritdoc cref="SmoothPolygonMesh.Margin"/>
    [field: Stored]
    public float Margin { get; set => Change(ref field, value); } = DefaultMargin;

    [field: Stored]
    public float SmoothRadius { get; set => Change(ref field, value); } = DefaultSmoothRadius;

    [field: Stored]
    public float StrokeWidth { get; set => Change(ref field, value); } = 8;

    protected override bool IsEmpty => StrokeWidth <= 0 && Padding == 0 && SmoothRadius == 0;

    public override void RefreshSmoothToDefault()
    {
        base.RefreshSmoothToDefault();
        Margin = DefaultMargin;
        SmoothRadius = DefaultSmoothRadius;
    }

    protected override IEnumerable<(Vector2 First, Vector2 Second)> PairsOf(Corner corner, bool isHole)
    {
        var near = MarginArcOf(corner, isHole, SmoothRadius, Margin);
        var far = near with { Radius = near.Radius + corner.Turn * (isHole ? -StrokeWidth : StrokeWidth) };
        var segments = SegmentsOf(corner, Math.Max(near.Radius, far.Radius));
        return isHole ? far.Points(segments).Zip(near.Points(segments)) : near.Points(segments).Zip(far.Points(segments));
    }
}
