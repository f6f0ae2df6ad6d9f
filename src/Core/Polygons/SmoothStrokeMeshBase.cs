using System.Numerics;
using Geometry;

namespace Modules.Polygons;

/// <summary>Draws the polygon and each hole as a closed band along its rounded outline.</summary>
public abstract class SmoothStrokeMeshBase : SmoothPolygonMeshBase
{
    /// <summary>Whether the settings leave nothing to draw.</summary>
    protected abstract bool IsEmpty { get; }

    /// <summary>The pairs of opposite points on the band's two sides, around a corner.</summary>
    protected abstract IEnumerable<(Vector2 First, Vector2 Second)> PairsOf(Corner corner, bool isHole);

    protected override void RebuildMesh()
    {
        var builder = new MeshBuilder();
        foreach (var (points, isHole) in IsEmpty ? [] : Outlines)
            AddBand(builder, points, isHole);
        builder.Fill(Mesh);
    }

    void AddBand(MeshBuilder builder, Vector3[] outline, bool isHole)
    {
        var start = builder.Vertices.Count;
        builder.SetAutoshape(MeshBuilderAutoshape.TriangleStrip);
        foreach (var (first, second) in Corner.AllOf(outline).SelectMany(corner => PairsOf(corner, isHole)))
            builder.AddVertex(new Vector3(first, 0)).AddVertex(new Vector3(second, 0));

        var last = builder.ApplyAutoshape().Vertices.Count - 1;
        if (last > start)
            builder.AddTriangle(last, last - 1, start).AddTriangle(start, start + 1, last);
    }
}
