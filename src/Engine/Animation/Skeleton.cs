using System.Numerics;

namespace Engine.Animation;

/// <summary>One figure: the skin that it wears and where its bones are now, seen from its object.</summary>
public sealed class Skeleton
{
    internal readonly SkeletonPose pose;
    readonly Matrix3x2[] bones;

    internal Skeleton(SkeletonData data)
    {
        Data = data;
        pose = new SkeletonPose(data);
        bones = new Matrix3x2[data.parents.Length];
        UpdateBones();
    }

    public SkeletonData Data { get; }

    /// <summary>Goes before the first skin of the data, which serves where this one has no part.</summary>
    public Skin? Skin { get; set; }

    /// <summary>-1 mirrors the figure.</summary>
    public float ScaleX { get; set; } = 1;

    /// <summary>Wears a skin of the data by its name; an unknown one is told and changes nothing.</summary>
    public void SetSkin(string name)
    {
        if (Data.FindSkin(name) is { } skin)
            Skin = skin;
        else
            Log.Error($"{Data} has no skin '{name}'.");
    }

    /// <summary>From the bone to the skeleton's object.</summary>
    public Matrix3x2 PlacementOf(int bone) => bones[bone];

    /// <summary>Places all bones by the present pose and scale, now.</summary>
    public void UpdateBones()
    {
        for (var i = 0; i < bones.Length; i++)
        {
            var rest = Data.record.bones[i];
            ref readonly var offset = ref pose.bones[i];
            var size = new Vector2(rest.scaleX, rest.scaleY) * (Vector2.One + offset.size);
            var local = Placements.Of(new Vector2(rest.x, rest.y) + offset.move, rest.rotation + offset.angle, size);
            var parent = Data.parents[i];
            bones[i] = local * (parent < 0 ? Matrix3x2.CreateScale(ScaleX, 1) : bones[parent]);
        }
    }

    /// <summary>What a slot shows now, if anything.</summary>
    internal Attachment? AttachmentOf(int slot) =>
        pose.attachments[slot] is not { } name ? null
        : Skin?.Find(slot, name) ?? (Data.Skins.Count > 0 ? Data.Skins[0].Find(slot, name) : null);
}
