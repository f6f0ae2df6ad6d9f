using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Geometry;

/// <summary>Gathers vertices and triangles, and fills a mesh with them at the end.</summary>
public sealed class MeshBuilder
{
    int autoshapeVerticesCount;

    public List<Vector3> Vertices { get; } = [];

    /// <summary>Three indices per triangle.</summary>
    public List<int> Triangles { get; } = [];

    public List<Vector2> Uvs { get; } = [];

    public List<Color> Colors { get; } = [];

    public MeshBuilderAutoshape Autoshape { get; private set; }

    public Vector2 DefaultUv { get; set; }

    public Color DefaultColor { get; set; } = Color.White;

    public MeshBuilder SetAutoshape(MeshBuilderAutoshape autoshape)
    {
        Autoshape = autoshape;
        return ApplyAutoshape();
    }

    /// <summary>Ends the current strip; the next vertex begins a new one.</summary>
    public MeshBuilder ApplyAutoshape()
    {
        autoshapeVerticesCount = 0;
        return this;
    }

    public MeshBuilder AddVertex(Vector3 vertex, Color color) => AddVertex(vertex, null, color);

    public MeshBuilder AddVertex(Vector3 vertex, Vector2? uv = null, Color? color = null)
    {
        Vertices.Add(vertex);
        Uvs.Add(uv ?? DefaultUv);
        Colors.Add(color ?? DefaultColor);
        if (Autoshape == MeshBuilderAutoshape.TriangleStrip)
            ContinueStrip();
        else if (Autoshape != MeshBuilderAutoshape.None)
            Log.Error($"{Autoshape} is not supported");
        return this;
    }

    public MeshBuilder AddTriangle(int vertexIdx1, int vertexIdx2, int vertexIdx3)
    {
        Triangles.AddRange(vertexIdx1, vertexIdx2, vertexIdx3);
        return this;
    }

    public Mesh Build()
    {
        var mesh = new Mesh();
        Fill(mesh);
        return mesh;
    }

    /// <summary>Replaces what the mesh holds.</summary>
    public void Fill(Mesh mesh)
    {
        mesh.Clear();
        for (var i = 0; i < Vertices.Count; i++)
            mesh.AddVertex(new Vertex(Vertices[i], Uvs[i], Colors[i]));
        for (var i = 0; i < Triangles.Count; i += 3)
            mesh.AddTriangle(Triangles[i], Triangles[i + 1], Triangles[i + 2]);
    }

    public void Clear()
    {
        Vertices.Clear();
        Triangles.Clear();
        Uvs.Clear();
        Colors.Clear();
    }

    /// <summary>Every other triangle is reversed, so that all wind the same way.</summary>
    void ContinueStrip()
    {
        if (++autoshapeVerticesCount < 3)
            return;

        var last = Vertices.Count - 1;
        if (int.IsOddInteger(autoshapeVerticesCount))
            AddTriangle(last, last - 1, last - 2);
        else
            AddTriangle(last - 2, last - 1, last);
    }
}
