using System.Numerics;
using Engine.Formats;

namespace Engine.Animation;

/// <summary>What all playing animations together make of a skeleton.</summary>
sealed class SkeletonPose
{
    /// <summary>How far a bone is from its rest: degrees, units, and shares of its size.</summary>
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

    /// <summary>The slots from back to front, if it isn't their own order.</summary>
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
