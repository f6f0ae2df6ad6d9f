/*
 * Clips the tail of a mesh, from a given vertex and index, against a chain of clip rectangles. Cut
 * takes them from the innermost outwards, so each one works on what the previous one left. Vertex
 * tests settle the simple cases; otherwise the tail is copied to a buffer, truncated and rebuilt
 * triangle by triangle. The buffer and both polygons are reused, so an instance can do only one
 * cut at a time.
 */
using System.Numerics;

namespace Engine.Drawing;

/// <summary>Clips the last triangles of a mesh against clip rectangles.</summary>
sealed class MeshCutter
{
    readonly Polygon polygon = new();
    readonly Polygon outside = new();
    readonly Mesh whole = new();

    /// <summary>
    /// The tail's triangles may use only vertices from firstVertex on, and must share one texture
    /// run, because truncating leaves the mesh's parts as they are.
    /// </summary>
    internal void Cut(Mesh mesh, int firstVertex, int firstIndex, ClipRectangle? clip)
    {
        Span<Vector3> sides = stackalloc Vector3[4];
        for (; clip is not null; clip = clip.outer)
        {
            clip.GetSides(sides);
            var vertices = mesh.Vertices[firstVertex..];
            if (IsBeyondOneSide(vertices, sides))
            {
                // Nothing lies inside, so there is nothing to hide. An empty tail also ends up in
                // this branch.
                if (clip.hidesInside)
                    continue;
                mesh.Truncate(firstVertex, firstIndex);
                return;
            }

            if (!clip.hidesInside && IsWithinAllSides(vertices, sides))
                continue;

            whole.Clear();
            vertices.CopyTo(whole.Extend(vertices.Length));
            // The offset makes the indices start at 0, to match the copied vertices.
            whole.AddTriangles(mesh.Indices[firstIndex..], -firstVertex);
            mesh.Truncate(firstVertex, firstIndex);
            if (clip.hidesInside)
                KeepOutside(mesh, sides);
            else
                KeepInside(mesh, sides);
        }
    }

    void KeepInside(Mesh mesh, ReadOnlySpan<Vector3> sides)
    {
        // A quarter turn leaves one of the two at 0; its edges are still upright or level and get
        // a hard cut.
        var isRotated = sides[0].X != 0 && sides[0].Y != 0;
        for (var i = 0; i < whole.IndexCount; i += 3)
        {
            LoadTriangle(i);
            if (isRotated)
                KeepInsideSmoothly(mesh, sides);
            else
                Cut(polygon, sides, 0);
            polygon.AddTo(mesh);
        }
    }

    /// <summary>Anti-aliases slanted edges by fading them over one pixel.</summary>
    void KeepInsideSmoothly(Mesh mesh, ReadOnlySpan<Vector3> sides)
    {
        var half = 0.5f / Screen.Density;
        Cut(polygon, sides, half);
        for (var i = 0; i < sides.Length; i++)
        {
            // Splits off a strip from half a pixel outside the side to half a pixel inside. Fade
            // takes its colour from 0 at the outer edge through 0.5 on the line to 1 at the inner
            // edge, where it meets the unfaded remainder.
            polygon.Cut(Moved(sides[i], -half), outside);
            Cut(outside, sides[(i + 1)..], -half);
            outside.Fade(sides[i], half);
            outside.AddTo(mesh);
        }
    }

    static void Cut(Polygon shape, ReadOnlySpan<Vector3> sides, float outwards)
    {
        foreach (var side in sides)
            shape.Cut(Moved(side, outwards));
    }

    /// <summary>The line moved outwards by a world distance.</summary>
    static Vector3 Moved(Vector3 side, float outwards) => side with { Z = side.Z + outwards * new Vector2(side.X, side.Y).Length() };

    /// <summary>Clips against each side in turn and keeps the outer pieces; the remainder is the inside.</summary>
    void KeepOutside(Mesh mesh, ReadOnlySpan<Vector3> sides)
    {
        for (var i = 0; i < whole.IndexCount; i += 3)
        {
            LoadTriangle(i);
            foreach (var side in sides)
            {
                // The polygon shrinks to the inner side each time, so the pieces added for
                // different sides don't overlap.
                polygon.Cut(side, outside);
                outside.AddTo(mesh);
            }
        }
    }

    void LoadTriangle(int index)
    {
        var vertices = whole.Vertices;
        var indices = whole.Indices;
        polygon.Set(vertices[indices[index]], vertices[indices[index + 1]], vertices[indices[index + 2]]);
    }

    static bool IsBeyondOneSide(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<Vector3> sides)
    {
        // A false result doesn't prove an overlap: a mesh diagonally off a corner may pass no
        // single side completely, and is then cut in full.
        foreach (var side in sides)
        {
            var isBeyond = true;
            foreach (ref readonly var vertex in vertices)
                isBeyond &= Polygon.Side(vertex, side) <= 0;
            if (isBeyond)
                return true;
        }

        return false;
    }

    static bool IsWithinAllSides(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<Vector3> sides)
    {
        foreach (var side in sides)
            foreach (ref readonly var vertex in vertices)
                if (Polygon.Side(vertex, side) < 0)
                    return false;

        return true;
    }
}
