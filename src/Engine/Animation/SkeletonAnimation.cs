/*
 * Binds an animation record to one skeleton and samples its keys into a pose. The constructor
 * resolves bone, slot and layer names once, so AddTo works with indexes only. SkeletonTracks.Pose
 * rests the pose first, then the tracks call AddTo in turn. Bone and colour offsets add up by
 * weight, while attachments and draw order are overwritten, so the last writer wins.
 */
using System.Numerics;
using Engine.Formats;

namespace Engine.Animation;

/// <summary>A skeletal animation. Its keys are offsets from the setup pose, so that animations can be blended and added.</summary>
public sealed class SkeletonAnimation
{
    readonly SkeletonAnimation[] layers;
    readonly (int Bone, BoneTimelineRecord Keys)[] bones;
    readonly (int Slot, SlotTimelineRecord Keys)[] slots;
    readonly (float Time, int[] Slots)[] orders;

    internal SkeletonAnimation(SkeletonData skeleton, AnimationRecord record)
    {
        Name = record.name;
        Duration = record.duration;
        // Finds only animations already added to the skeleton, so a layer must come earlier in the
        // record; others are logged and dropped.
        layers = [.. record.layers.Select(skeleton.RequireAnimation).OfType<SkeletonAnimation>()];
        bones = [.. record.bones.Select(keys => (skeleton.Require(skeleton.FindBone(keys.bone), "bone", keys.bone), keys))];
        slots = [.. record.slots.Select(keys => (FindSlot(keys.slot), keys))];
        orders = [.. record.drawOrder.Select(key => (key.time, key.slots.Select(FindSlot).ToArray()))];
        // Track.Report stops at the first event still ahead, so an unsorted one would delay those
        // behind it.
        Events = [.. record.events.OrderBy(skeletonEvent => skeletonEvent.time)];

        int FindSlot(string name) => skeleton.Require(skeleton.FindSlot(name), "slot", name);
    }

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Duration { get; }

    /// <summary>In order of time.</summary>
    internal SkeletonEventRecord[] Events { get; }

    /// <summary>Adds the animation's offsets at a time to a pose, with a weight from 0 to 1.</summary>
    internal void AddTo(SkeletonPose pose, float time, float weight)
    {
        // A shorter layer repeats: at time 5, one of 2 seconds is sampled at 1. The duration check
        // avoids a modulo by zero, which gives NaN.
        foreach (var layer in layers)
            layer.AddTo(pose, time > layer.Duration && layer.Duration > 0 ? time % layer.Duration : time, weight);

        foreach (var (bone, keys) in bones)
        {
            ref var offset = ref pose.bones[bone];
            offset.angle += PoseKeys.At(keys.rotate, time, Vector2.Zero).X * weight;
            offset.move += PoseKeys.At(keys.translate, time, Vector2.Zero) * weight;
            // Scale keys are factors with 1 as rest: a key of 1.5 at weight 0.5 adds 0.25.
            offset.size += (PoseKeys.At(keys.scale, time, Vector2.One) - Vector2.One) * weight;
        }

        foreach (var (slot, keys) in slots)
        {
            if (keys.colors.Count > 0)
                pose.colors[slot] += (PoseKeys.At(keys.colors, time) - pose.RestColor(slot)) * weight;
            // Names can't be blended, so weight is ignored; the last listed key already reached
            // wins.
            foreach (var key in keys.attachments)
                if (key.time <= time)
                    pose.attachments[slot] = key.name;
        }

        foreach (var (start, order) in orders)
            if (start <= time)
                pose.order = order;
    }
}
