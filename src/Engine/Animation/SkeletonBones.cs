namespace Engine.Animation;

/// <summary>Creates and removes a follower object for every bone of its skeleton.</summary>
[Requires(typeof(SkeletonAnimator))]
public sealed class SkeletonBones : Component
{
    readonly List<BoneFollower> followers = [];

    /// <summary>The parent of the followers; null unless they are spawned.</summary>
    public SceneObject? Root { get; private set; }

    public IReadOnlyList<BoneFollower> Followers => followers;

    /// <summary>The follower of a bone, or null.</summary>
    public BoneFollower? FindFollower(string bone) => followers.Find(follower => follower.bone == bone);

    /// <summary>Creates the followers, unless they exist already.</summary>
    public void Spawn()
    {
        if (Root.IsAlive() && !Root.IsMarked())
            return;

        followers.Clear();
        Root = Owner.AddChild("Bones");
        var animator = Get<SkeletonAnimator>();
        foreach (var bone in animator.Skeleton.Data.record.bones)
            followers.Add(Root.AddChild(bone.name).Add<BoneFollower>(follower =>
            {
                follower.skeleton = animator;
                follower.bone = bone.name;
            }));
    }

    public void Remove()
    {
        // Deactivated first: until the end of the frame its followers would look for their bones in the next skeleton.
        Root?.SetActive(false);
        Root?.Destroy();
        Root = null;
        followers.Clear();
    }
}
