/*
 * Trims an image's finished mesh to the share given by its fill amount. Cut moves the triangles
 * into a static buffer and turns the direction into one or two lines; Keep then clips each
 * buffered triangle and writes what remains back into the mesh. Each call overwrites the buffer
 * and the polygon, so calls must not overlap.
 */
using System.Numerics;

namespace Engine.Drawing;

/// <summary>Clips an image's mesh to its filled fraction.</summary>
static class ImageFill
{
    static readonly Mesh whole = new();
    static readonly Polygon polygon = new();

    internal static void Cut(Mesh mesh, Rect area, FillDirection direction, float amount)
    {
        if (amount >= 1)
            return;

        // This empties the mesh, so an amount of 0 leaves no triangles.
        MoveToBuffer(mesh);
        if (amount <= 0)
            return;

        // For an area from x = 10 to 50 and an amount of 0.25, limit.X is 20 and rest.X is 40:
        // Right keeps x up to 20, Left keeps x from 40.
        var limit = area.Min + area.Size * amount;
        var rest = area.Max - area.Size * amount;
        switch (direction)
        {
            case FillDirection.Right: Keep(mesh, new Vector3(-1, 0, limit.X)); break;
            case FillDirection.Left: Keep(mesh, new Vector3(1, 0, -rest.X)); break;
            case FillDirection.Up: Keep(mesh, new Vector3(0, -1, limit.Y)); break;
            case FillDirection.Down: Keep(mesh, new Vector3(0, 1, -rest.Y)); break;
            case FillDirection.Clockwise: KeepSector(mesh, area.Center, amount, 1); break;
            case FillDirection.CounterClockwise: KeepSector(mesh, area.Center, amount, -1); break;
        }
    }

    /// <summary>Keeps a radial sector, as up to two convex pieces on either side of the vertical line through the centre.</summary>
    static void KeepSector(Mesh mesh, Vector2 center, float amount, float side)
    {
        var (sin, cos) = MathF.SinCos(amount * MathF.Tau);
        var firstHalf = Line(new Vector2(side, 0), center);
        // For side 1 and amount 0.25 the normal is about (0, 1), which leaves the upper right
        // quarter.
        var edge = Line(new Vector2(-side * cos, sin), center);
        if (amount <= 0.5f)
        {
            Keep(mesh, firstHalf, edge);
            return;
        }

        Keep(mesh, firstHalf);
        Keep(mesh, -firstHalf, edge);
    }

    static Vector3 Line(Vector2 normal, Vector2 through) => new(normal, -Vector2.Dot(normal, through));

    static void Keep(Mesh mesh, Vector3 line, Vector3? second = null)
    {
        var vertices = whole.Vertices;
        var indices = whole.Indices;
        for (var i = 0; i < indices.Length; i += 3)
        {
            polygon.Set(vertices[indices[i]], vertices[indices[i + 1]], vertices[indices[i + 2]]);
            polygon.Cut(line);
            if (second is { } other)
                polygon.Cut(other);
            polygon.AddTo(mesh);
        }
    }

    static void MoveToBuffer(Mesh mesh)
    {
        whole.Clear();
        mesh.Vertices.CopyTo(whole.Extend(mesh.VertexCount));
        whole.AddTriangles(mesh.Indices, 0);

        // Read before Clear drops the parts; the refilled mesh has this one texture throughout.
        var texture = mesh.Parts.Count > 0 ? mesh.Parts[0].Texture : null;
        mesh.Clear();
        mesh.Use(texture);
    }
}
