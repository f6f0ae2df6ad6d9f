using System.Numerics;

namespace Engine.Animation;

/// <summary>Makes its object follow a bone, so that effects and props can be parented to it.</summary>
public sealed class BoneFollower : Component
{
    public SkeletonAnimator skeleton = null!;
    public string bone = "";

    protected override void OnEnabled()
    {
        skeleton.BonesUpdated += Follow;
        if (skeleton.Skeleton.Data.FindBone(bone) < 0)
            Log.Error($"{skeleton.Skeleton.Data} has no bone '{bone}' to follow.", this);
        Follow();
    }

    protected override void OnDisabled() => skeleton.BonesUpdated -= Follow;

    void Follow()
    {
        var figure = skeleton.Skeleton;
        if (figure.Data.FindBone(bone) is not (>= 0 and var index))
            return;

        var placement = figure.PlacementOf(index);
        if (Transform.Parent != skeleton.Transform)
            placement *= Flat(skeleton.Transform.World) * FromWorld(Transform.Parent);
        Transform.Apply(placement);
    }

    static Matrix3x2 FromWorld(Transform? parent) =>
        parent is not null && Matrix3x2.Invert(Flat(parent.World), out var inverse) ? inverse : Matrix3x2.Identity;

    static Matrix3x2 Flat(in Matrix4x4 world) => new(world.M11, world.M12, world.M21, world.M22, world.M41, world.M42);
}
