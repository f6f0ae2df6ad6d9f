using System.Numerics;

namespace Engine.Animation;

/// <summary>A skeleton instance: its skin and its current bone transforms, relative to its object.</summary>
public sealed class Skeleton
{
    internal readonly SkeletonPose pose;
    readonly Matrix3x2[] bones;
    readonly SkeletonPose build;
    bool areBonesStale = true;

    internal Skeleton(SkeletonData data)
    {
        Data = data;
        pose = new SkeletonPose(data);
        build = new SkeletonPose(data);
        bones = new Matrix3x2[data.parents.Length];
    }

    public SkeletonData Data { get; }

    /// <summary>The active skin. Attachments that it lacks come from the data's first skin.</summary>
    public Skin? Skin { get; set; }

    /// <summary>-1 mirrors the figure.</summary>
    public float ScaleX { get; set; } = 1;

    /// <summary>Sets the skin by name. An unknown name is logged and changes nothing.</summary>
    public void SetSkin(string name)
    {
        if (Data.FindSkin(name) is { } skin)
            Skin = skin;
        else
            Log.Error($"{Data} has no skin '{name}'.");
    }

    /// <summary>The matrix from bone space to the space of the skeleton's object.</summary>
    public Matrix3x2 PlacementOf(int bone)
    {
        if (areBonesStale)
            UpdateBones();
        return bones[bone];
    }

    /// <summary>Recomputes all bone matrices from the current pose and scale.</summary>
    public void UpdateBones()
    {
        areBonesStale = false;
        CollectBuild();
        for (var i = 0; i < bones.Length; i++)
        {
            var rest = Data.record.bones[i];
            ref readonly var offset = ref pose.bones[i];
            ref readonly var built = ref build.bones[i];
            var size = new Vector2(rest.scaleX, rest.scaleY) * (Vector2.One + offset.size + built.size);
            var position = new Vector2(rest.x, rest.y) + offset.move + built.move;
            var local = Placements.Of(position, rest.rotation + offset.angle + built.angle, size);
            var parent = Data.parents[i];
            bones[i] = local * (parent < 0 ? Matrix3x2.CreateScale(ScaleX, 1) : bones[parent]);
        }
    }

    /// <summary>Defers the bone update until a bone is read, which saves the work for skeletons that are not drawn or followed.</summary>
    internal void InvalidateBones() => areBonesStale = true;

    /// <summary>The attachments that a slot currently shows, from back to front.</summary>
    internal ReadOnlySpan<Attachment> AttachmentsOf(int slot) =>
        pose.attachments[slot] is not { } name ? null
        : Skin?.Find(slot, name) ?? (Data.Skins.Count > 0 ? Data.Skins[0].Find(slot, name) : null);

    /// <summary>Writes the slots that no attachment hides, from back to front, and returns that part of the buffer.</summary>
    internal Span<int> VisibleSlots(Span<int> buffer)
    {
        Span<bool> isHidden = stackalloc bool[pose.attachments.Length];
        for (var slot = 0; slot < isHidden.Length; slot++)
            foreach (var attachment in AttachmentsOf(slot))
                foreach (var hidden in attachment.Hides)
                    isHidden[hidden] = true;

        var count = 0;
        for (var i = 0; i < isHidden.Length; i++)
        {
            var slot = pose.order is { } order && i < order.Length ? order[i] : i;
            if (!isHidden[slot])
                buffer[count++] = slot;
        }

        return buffer[..count];
    }

    void CollectBuild()
    {
        Array.Clear(build.bones);
        for (var slot = 0; slot < pose.attachments.Length; slot++)
            foreach (var attachment in AttachmentsOf(slot))
                attachment.Pose?.AddTo(build, 0, 1);
    }
}
