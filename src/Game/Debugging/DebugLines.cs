using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Quenlith;

/// <summary>Coloured lines in the world that remove themselves after some seconds, for looking at geometry while debugging.</summary>
public sealed class DebugLines : Component
{
    const float Width = 5;

    readonly Mesh mesh = new();
    float secondsLeft;

    public static DebugLines Create(string sortingLayer, float seconds)
    {
        var lines = new SceneObject(nameof(DebugLines)).Add<DebugLines>();
        lines.secondsLeft = seconds;
        var renderer = lines.Add<MeshRenderer>();
        renderer.Mesh = lines.mesh;
        renderer.SortingLayerName = sortingLayer;
        return lines;
    }

    /// <summary>The ends are world positions. A line that points at the viewer is left out.</summary>
    public void AddLine(Vector3 from, Vector3 to, Color color)
    {
        var across = Vector3.Cross(to - from, Vector3.UnitZ);
        if (across == Vector3.Zero)
            return;

        var side = Vector3.Normalize(across) * Width / 2;
        var first = mesh.VertexCount;
        foreach (var corner in (Vector3[])[from - side, from + side, to + side, to - side])
            mesh.AddVertex(new Vertex(corner, Vector2.Zero, color));
        mesh.AddTriangle(first, first + 1, first + 2);
        mesh.AddTriangle(first, first + 2, first + 3);
    }

    protected override void OnFrame(float deltaTime)
    {
        secondsLeft -= deltaTime;
        if (secondsLeft <= 0)
            Owner.Destroy();
    }
}
