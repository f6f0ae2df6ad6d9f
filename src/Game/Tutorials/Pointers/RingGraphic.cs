using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Quenlith.Tutorial;

/// <summary>A white ring with raspberry rims, between the circle that fills its own rectangle and the one that fills <see cref="hole"/>.</summary>
public sealed class RingGraphic : Graphic
{
    const int Segments = 64;

    static readonly Color rim = new(0.79f, 0.16f, 0.38f, 0.6f);

    /// <summary>The colours from the outer edge (0) to the inner edge (1). The clear ends smooth the edges.</summary>
    static readonly (float Depth, Color Color)[] bands =
    [
        (0, rim.WithAlpha(0)), (0.08f, rim), (0.18f, rim), (0.26f, Color.White),
        (0.74f, Color.White), (0.82f, rim), (0.92f, rim), (1, rim.WithAlpha(0)),
    ];

    /// <summary>Only its width counts.</summary>
    public RectTransform hole = null!;

    protected override void OnEnabled() => hole.SizeChanged += Rebuild;

    protected override void OnDisabled() => hole.SizeChanged -= Rebuild;

    protected override void Build(Mesh mesh)
    {
        foreach (var (depth, color) in bands)
            AddCircle(mesh, float.Lerp(RectTransform.Size.X, hole.Size.X, depth) / 2, color);
        for (var band = 1; band < bands.Length; band++)
            JoinCircles(mesh, outer: (band - 1) * Segments, inner: band * Segments);
    }

    static void AddCircle(Mesh mesh, float radius, Color color)
    {
        for (var segment = 0; segment < Segments; segment++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * segment / Segments);
            mesh.AddVertex(new Vertex(new Vector3(cos, sin, 0) * radius, Vector2.Zero, color));
        }
    }

    /// <summary>Fills the space between two circles, given by the indices of their first vertices.</summary>
    static void JoinCircles(Mesh mesh, int outer, int inner)
    {
        for (var segment = 0; segment < Segments; segment++)
        {
            var next = (segment + 1) % Segments;
            mesh.AddTriangle(outer + segment, outer + next, inner + next);
            mesh.AddTriangle(outer + segment, inner + next, inner + segment);
        }
    }
}
