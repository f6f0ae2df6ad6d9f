using System.Numerics;
using Engine.Drawing;

namespace Engine.Animation;

/// <summary>Draws the skeleton of the animator beside it.</summary>
public sealed class SkeletonRenderer : Renderer
{
    SkeletonAnimator? animator;

    internal void Redraw() => Rebuild();

    protected override void Build(Mesh mesh)
    {
        if ((animator ??= Find<SkeletonAnimator>()) is not { } present)
            return;

        var skeleton = present.Skeleton;
        for (var i = 0; i < skeleton.pose.attachments.Length; i++)
            AddSlot(mesh, skeleton, skeleton.pose.order is { } order && i < order.Length ? order[i] : i);
    }

    static void AddSlot(Mesh mesh, Skeleton skeleton, int slot)
    {
        if (skeleton.AttachmentOf(slot) is not { } attachment)
            return;

        var sprite = attachment.Sprite;
        var placement = attachment.Placement * skeleton.PlacementOf(skeleton.Data.slotBones[slot]);
        var color = attachment.Color * skeleton.pose.colors[slot];
        var size = sprite.Size / sprite.PixelsPerUnit;
        var first = mesh.VertexCount;
        SpriteShape.Add(mesh, sprite, new Rect(-sprite.Pivot * size, (Vector2.One - sprite.Pivot) * size), DrawMode.Simple);
        foreach (ref var vertex in mesh.Vertices[first..])
        {
            var corner = new Vector2(vertex.position.X, vertex.position.Y);
            vertex.position = new Vector3(Vector2.Transform(corner, placement), 0);
            vertex.color = color;
        }
    }
}
