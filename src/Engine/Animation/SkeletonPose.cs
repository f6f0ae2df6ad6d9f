using System.Numerics;
using Engine.Formats;

namespace Engine.Animation;

/// <summary>The combined result of all playing animations: bone offsets, attachments, colours and draw order.</summary>
sealed class SkeletonPose
{
    /// <summary>A bone's offset from the setup pose: in degrees, units, and fractions of its scale.</summary>
    internal struct Offset
    {
        internal float angle;
        internal Vector2 move;
        internal Vector2 size;
    }

    readonly SkeletonData data;

    internal readonly Offset[] bones;

    /// <summary>The name of what each slot shows; null hides it.</summary>
    internal readonly string?[] attachments;

    internal readonly Color[] colors;

    /// <summary>The draw order of the slots, back to front; null for the setup order.</summary>
    internal int[]? order;

    internal SkeletonPose(SkeletonData data)
    {
        this.data = data;
        bones = new Offset[data.parents.Length];
        attachments = new string?[data.slotBones.Length];
        colors = new Color[attachments.Length];
        Rest();
    }

    internal KeyEase MixEase => data.record.mixEase;

    internal Color RestColor(int slot) => Attachment.ToColor(data.record.slots[slot].color);

    internal void Rest()
    {
        Array.Clear(bones);
        order = null;
        for (var i = 0; i < attachments.Length; i++)
        {
            attachments[i] = data.record.slots[i].attachment;
            colors[i] = RestColor(i);
        }
    }
}
