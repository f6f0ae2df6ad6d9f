/*
 * Places a mesh attachment's vertices for the current pose and appends them to the mesh being
 * built. AddTo computes one matrix per bone, and Blend mixes their results for each point.
 * SkeletonRenderer then overwrites the white vertex colour.
 */
using System.Numerics;
using Engine.Drawing;
using Engine.Formats;

namespace Engine.Animation;

/// <summary>Skins the mesh of an attachment: deforms its vertices by their weighted bones.</summary>
sealed class WeightedMesh(SkeletonData data, MeshRecord record)
{
    /// <summary>
    /// This order is also the order of the weights within each point's row.
    /// </summary>
    readonly int[] bones = [.. record.bones.Select(bone => data.Require(data.FindBone(bone), "bone", bone))];

    internal int VertexCount => record.points.Length / 2;

    internal int IndexCount => record.triangles.Length;

    /// <summary>Adds the deformed triangles, mapped to a region of the mesh's current texture.</summary>
    internal void AddTo(Mesh mesh, Skeleton skeleton, Rect region)
    {
        Span<Matrix3x2> skinMatrices = stackalloc Matrix3x2[bones.Length];
        // Setup-pose object space goes to bone space, then to the bone's current place; an unmoved
        // bone thus leaves points where they were.
        for (var i = 0; i < bones.Length; i++)
            skinMatrices[i] = data.inverseSetup[bones[i]] * skeleton.PlacementOf(bones[i]);

        // Read before Extend grows the mesh, since the triangles count from this mesh's own first
        // vertex.
        var first = mesh.VertexCount;
        var vertices = mesh.Extend(VertexCount);
        for (var i = 0; i < vertices.Length; i++)
        {
            var texel = region.Min + region.Size * new Vector2(record.texels.AsSpan(2 * i));
            vertices[i] = new Vertex(new Vector3(Blend(i, skinMatrices), 0), texel, Color.White);
        }

        mesh.AddTriangles(record.triangles, first);
    }

    Vector2 Blend(int point, ReadOnlySpan<Matrix3x2> skinMatrices)
    {
        var atRest = new Vector2(record.points.AsSpan(2 * point));
        // Each point has one weight per bone, zeros included: with 3 bones, point 2 starts at
        // index 6. The sum isn't normalised, so weights must total 1 to keep the shape.
        var weights = record.weights.AsSpan(point * skinMatrices.Length);
        var position = Vector2.Zero;
        for (var i = 0; i < skinMatrices.Length; i++)
            if (weights[i] != 0)
                position += Vector2.Transform(atRest, skinMatrices[i]) * weights[i];
        return position;
    }
}
