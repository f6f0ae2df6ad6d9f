using System.Numerics;
using Engine.Drawing;
using Engine.Formats;

namespace Engine.Animation;

/// <summary>A sprite in its place on a bone.</summary>
sealed class Attachment(AttachmentRecord record)
{
    Sprite? sprite;

    internal Sprite Sprite => sprite ??= Sprite.Named(record.sprite);

    internal Color Color { get; } = ToColor(record.color);

    /// <summary>From the sprite's pivot to the bone.</summary>
    internal Matrix3x2 Placement { get; } =
        Placements.Of(new Vector2(record.x, record.y), record.rotation, new Vector2(record.scaleX, record.scaleY));

    internal static Color ToColor(float[] parts) => new(parts[0], parts[1], parts[2], parts[3]);
}
