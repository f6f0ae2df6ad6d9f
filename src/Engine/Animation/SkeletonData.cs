using System.Numerics;
using Engine.Formats;

namespace Engine.Animation;

/// <summary>The shared definition of a skeleton: bones and slots in the setup pose, skins and animations.</summary>
public sealed class SkeletonData : Asset
{
    readonly Dictionary<string, int> boneIndexes = new(StringComparer.Ordinal);
    readonly Dictionary<string, int> slotIndexes = new(StringComparer.Ordinal);
    readonly List<SkeletonAnimation> animations = [];

    internal readonly SkeletonRecord record;

    /// <summary>The index of each bone's parent, which precedes it; -1 for the root.</summary>
    internal readonly int[] parents;

    /// <summary>The index of each slot's bone.</summary>
    internal readonly int[] slotBones;

    /// <summary>Each bone's inverse bind matrix: from object space to bone space in the setup pose.</summary>
    internal readonly Matrix3x2[] inverseSetup;

    public SkeletonData(SkeletonRecord record)
    {
        this.record = record;
        Name = record.path;
        parents = new int[record.bones.Count];
        for (var i = 0; i < parents.Length; i++)
        {
            var bone = record.bones[i];
            parents[i] = bone.parent is null ? -1 : Require(FindBone(bone.parent), "bone", bone.parent);
            boneIndexes[bone.name] = i;
        }

        slotBones = new int[record.slots.Count];
        for (var i = 0; i < slotBones.Length; i++)
        {
            slotIndexes[record.slots[i].name] = i;
            slotBones[i] = Require(FindBone(record.slots[i].bone), "bone", record.slots[i].bone);
        }

        inverseSetup = InvertSetupPose();
        foreach (var animation in record.animations)
            animations.Add(new SkeletonAnimation(this, animation));
        Skins = record.skins.ConvertAll(skin => new Skin(this, skin));
    }

    /// <summary>All skins. The first is the default, used for attachments that the active skin lacks.</summary>
    public IReadOnlyList<Skin> Skins { get; }

    public IReadOnlyList<SkeletonAnimation> Animations => animations;

    /// <summary>The animation of exactly that name, or null.</summary>
    public SkeletonAnimation? FindAnimation(string name)
    {
        foreach (var animation in animations)
            if (animation.Name == name)
                return animation;

        return null;
    }

    /// <summary>The skin of exactly that name, or null.</summary>
    public Skin? FindSkin(string name)
    {
        foreach (var skin in Skins)
            if (skin.Name == name)
                return skin;

        return null;
    }

    /// <summary>The index of a bone, or -1.</summary>
    public int FindBone(string name) => boneIndexes.GetValueOrDefault(name, -1);

    /// <summary>The index of a slot, or -1.</summary>
    public int FindSlot(string name) => slotIndexes.GetValueOrDefault(name, -1);

    /// <summary>Returns the index; an unknown name is logged and falls back to index 0.</summary>
    internal int Require(int index, string kind, string name)
    {
        if (index < 0)
            Log.Error($"{this} has no {kind} '{name}'.");
        return Math.Max(index, 0);
    }

    /// <summary>The animation of that name; a missing one is logged.</summary>
    internal SkeletonAnimation? RequireAnimation(string name)
    {
        var animation = FindAnimation(name);
        if (animation is null)
            Log.Error($"{this} has no animation '{name}'.");
        return animation;
    }

    Matrix3x2[] InvertSetupPose()
    {
        var inverses = new Matrix3x2[parents.Length];
        for (var i = 0; i < inverses.Length; i++)
        {
            var bone = record.bones[i];
            var local = Placements.Of(new Vector2(bone.x, bone.y), bone.rotation, new Vector2(bone.scaleX, bone.scaleY));
            Matrix3x2.Invert(local, out var inverse);
            inverses[i] = parents[i] < 0 ? inverse : inverses[parents[i]] * inverse;
        }

        return inverses;
    }
}
