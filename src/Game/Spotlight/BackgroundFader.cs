using System.Numerics;

namespace Quenlith.Match3.Fading;

/// <summary>A fader that darkens the inside of an outline instead of all around it. Only the first outline since a reset is drawn.</summary>
public sealed class BackgroundFader(FadeManagerSettings parts) : Fader(parts)
{
    public override void ResetGeometry() => SmoothPolygonMesh.Clear();

    public override void DrawChanges(Vector3[] polygonVertices) => SmoothPolygonMesh.AddPolygon(polygonVertices);
}
