using System.Numerics;

namespace Engine.Drawing;

/// <summary>Triangles with the textures they show. Clearing keeps the memory, so refilling one costs no allocation.</summary>
public sealed class Mesh : Asset
{
    /// <summary>A run of triangles with one texture; without a texture they are white.</summary>
    internal readonly record struct Part(Texture? Texture, int FirstIndex, int FirstVertex);

    Vertex[] vertices = new Vertex[4];
    int[] indices = new int[6];
    readonly List<Part> parts = [];

    public int VertexCount { get; private set; }

    public int IndexCount { get; private set; }

    /// <summary>The vertices, to read or change in place.</summary>
    public Span<Vertex> Vertices => vertices.AsSpan(0, VertexCount);

    /// <summary>Three vertex indices per triangle.</summary>
    public ReadOnlySpan<int> Indices => indices.AsSpan(0, IndexCount);

    internal List<Part> Parts => parts;

    internal ArraySegment<Vertex> VertexSegment => new(vertices, 0, VertexCount);

    internal ArraySegment<int> IndexSegment => new(indices, 0, IndexCount);

    public void Clear()
    {
        VertexCount = IndexCount = 0;
        parts.Clear();
    }

    /// <summary>Sets the texture for the triangles added from now on; null is white.</summary>
    public void Use(Texture? texture)
    {
        if (parts.Count > 0 && parts[^1].Texture == texture)
            return;

        if (parts.Count > 0 && parts[^1].FirstIndex == IndexCount)
            parts.RemoveAt(parts.Count - 1);
        parts.Add(new Part(texture, IndexCount, VertexCount));
    }

    /// <summary>Adds a vertex and returns its index.</summary>
    public int AddVertex(in Vertex vertex)
    {
        if (parts.Count == 0)
            Use(null);
        if (VertexCount == vertices.Length)
            Array.Resize(ref vertices, VertexCount * 2);

        vertices[VertexCount] = vertex;
        return VertexCount++;
    }

    /// <summary>Adds a triangle of vertices that were added since the last change of texture.</summary>
    public void AddTriangle(int a, int b, int c)
    {
        if (IndexCount + 3 > indices.Length)
            Array.Resize(ref indices, indices.Length * 2);

        indices[IndexCount++] = a;
        indices[IndexCount++] = b;
        indices[IndexCount++] = c;
    }

    /// <summary>Adds triangles, with an offset added to their indices.</summary>
    internal void AddTriangles(ReadOnlySpan<int> triangles, int offset)
    {
        var count = IndexCount + triangles.Length;
        if (count > indices.Length)
            Array.Resize(ref indices, Math.Max(count, indices.Length * 2));

        var target = indices.AsSpan(IndexCount);
        for (var i = 0; i < triangles.Length; i++)
            target[i] = triangles[i] + offset;
        IndexCount = count;
    }

    /// <summary>Reserves capacity, so that a large mesh doesn't grow step by step.</summary>
    internal void Reserve(int vertexCount, int indexCount)
    {
        if (vertexCount > vertices.Length)
            Array.Resize(ref vertices, vertexCount);
        if (indexCount > indices.Length)
            Array.Resize(ref indices, indexCount);
    }

    /// <summary>Appends vertices for the caller to fill in.</summary>
    internal Span<Vertex> Extend(int count)
    {
        var start = VertexCount;
        VertexCount += count;
        if (VertexCount > vertices.Length)
            Array.Resize(ref vertices, Math.Max(VertexCount, vertices.Length * 2));
        return vertices.AsSpan(start, count);
    }

    /// <summary>Truncates the vertices and indices.</summary>
    internal void Truncate(int vertexCount, int indexCount)
    {
        VertexCount = vertexCount;
        IndexCount = indexCount;
    }

    /// <summary>Adds a quad. Its texture coordinates are fractions from the texture's upper left.</summary>
    public void AddQuad(Rect area, Rect texels, Color color)
    {
        var first = AddVertex(new Vertex(new Vector3(area.Min, 0), new Vector2(texels.Min.X, texels.Max.Y), color));
        AddVertex(new Vertex(new Vector3(area.Min.X, area.Max.Y, 0), texels.Min, color));
        AddVertex(new Vertex(new Vector3(area.Max, 0), new Vector2(texels.Max.X, texels.Min.Y), color));
        AddVertex(new Vertex(new Vector3(area.Max.X, area.Min.Y, 0), texels.Max, color));
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first, first + 2, first + 3);
    }

    /// <summary>The bounding rectangle of the vertices in x and y.</summary>
    public Rect Bounds
    {
        get
        {
            if (VertexCount == 0)
                return default;

            var min = new Vector3(float.MaxValue);
            var max = new Vector3(float.MinValue);
            foreach (ref readonly var vertex in Vertices)
            {
                min = Vector3.Min(min, vertex.position);
                max = Vector3.Max(max, vertex.position);
            }

            return new Rect(new Vector2(min.X, min.Y), new Vector2(max.X, max.Y));
        }
    }
}
