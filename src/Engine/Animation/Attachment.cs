using System.Numerics;
using Engine.Drawing;
using Engine.Formats;

namespace Engine.Animation;

/// <summary>A sprite attached to a bone, or to a mesh weighted to several bones.</summary>
sealed class Attachment(SkeletonData skeleton, AttachmentRecord record)
{
    Sprite? sprite;

    /// <summary>Null for an attachment that only hides slots or shapes the body.</summary>
    internal Sprite? Sprite => record.sprite.Length == 0 ? null : sprite ??= Sprite.Named(record.sprite);

    internal AttachmentRecord Record => record;

    internal Color Color { get; } = ToColor(record.color);

    /// <summary>The matrix from sprite space to bone space.</summary>
    internal Matrix3x2 Placement { get; } =
        Placements.Of(new Vector2(record.x, record.y), record.rotation, new Vector2(record.scaleX, record.scaleY));

    internal WeightedMesh? Mesh { get; } = record.mesh is null ? null : new WeightedMesh(skeleton, record.mesh);

    internal int[] Hides { get; } = [.. (record.hides ?? []).Select(slot => skeleton.Require(skeleton.FindSlot(slot), "slot", slot))];

    internal SkeletonAnimation? Pose { get; } = record.pose is null ? null : skeleton.RequireAnimation(record.pose);

    internal static Color ToColor(float[] parts) => new(parts[0], parts[1], parts[2], parts[3]);
}
