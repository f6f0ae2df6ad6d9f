using System.Numerics;

namespace Engine.Drawing;

/// <summary>A convex polygon for clipping. A line (a, b, c) keeps the side where a x + b y + c is positive.</summary>
sealed class Polygon
{
    Vertex[] corners = new Vertex[16];
    Vertex[] cut = new Vertex[16];
    int count;

    internal bool IsEmpty => count < 3;

    internal void Set(in Vertex a, in Vertex b, in Vertex c)
    {
        corners[0] = a;
        corners[1] = b;
        corners[2] = c;
        count = 3;
    }

    /// <summary>Keeps the positive side of the line. The other side goes to <paramref name="rest"/>, if given.</summary>
    internal void Cut(Vector3 line, Polygon? rest = null)
    {
        var kept = 0;
        if (rest is not null)
            rest.count = 0;

        for (var i = 0; i < count; i++)
        {
            ref readonly var corner = ref corners[i];
            ref readonly var next = ref corners[i + 1 == count ? 0 : i + 1];
            var here = Side(corner, line);
            var there = Side(next, line);
            if (here >= 0)
                cut[kept++] = corner;
            if (here <= 0 && rest is not null)
                rest.corners[rest.count++] = corner;
            if (here * there >= 0)
                continue;

            var crossing = Interpolate(corner, next, here / (here - there));
            cut[kept++] = crossing;
            if (rest is not null)
                rest.corners[rest.count++] = crossing;
        }

        (corners, cut) = (cut, corners);
        count = kept;
    }

    /// <summary>Fades out from a distance on one side of a line to the same distance on the other.</summary>
    internal void Fade(Vector3 line, float distance)
    {
        var width = 2 * distance * new Vector2(line.X, line.Y).Length();
        foreach (ref var corner in corners.AsSpan(0, count))
            corner.color *= Math.Clamp(Side(corner, line) / width + 0.5f, 0, 1);
    }

    internal void AddTo(Mesh mesh)
    {
        if (IsEmpty)
            return;

        var first = mesh.AddVertex(corners[0]);
        for (var i = 1; i < count; i++)
            mesh.AddVertex(corners[i]);
        for (var i = 2; i < count; i++)
            mesh.AddTriangle(first, first + i - 1, first + i);
    }

    /// <summary>The line's equation at a vertex: positive on the kept side.</summary>
    internal static float Side(in Vertex corner, Vector3 line) => corner.position.X * line.X + corner.position.Y * line.Y + line.Z;

    static Vertex Interpolate(in Vertex a, in Vertex b, float t) => new(
        Vector3.Lerp(a.position, b.position, t),
        Vector2.Lerp(a.texel, b.texel, t),
        Color.Lerp(a.color, b.color, t),
        Vector3.Lerp(a.normal, b.normal, t));
}
