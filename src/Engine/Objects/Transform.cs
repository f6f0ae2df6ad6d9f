using System.Numerics;
using Engine.Interface;

namespace Engine;

/// <summary>
/// A scene object's parent and children, and its position, rotation and scale. x runs right, y up, and a smaller z is nearer.
/// Angles are in degrees, counter-clockwise.
/// </summary>
[Single]
public sealed class Transform : Component
{
    /// <summary>The rectangle that places this transform, if the object has one.</summary>
    internal RectTransform? rect;

    /// <summary>The layout that arranges the children, if the object has one.</summary>
    internal Layout? layout;

    [Stored] Vector3 localPosition;
    [Stored] Quaternion localRotation = Quaternion.Identity;
    [Stored] Vector3 localScale = Vector3.One;

    Matrix4x4 world = Matrix4x4.Identity;
    bool isStale = true;

    readonly List<Transform> children = [];
    Transform? parent;

    /// <summary>Incremented whenever the world placement may have changed.</summary>
    public int Version { get; private set; }

    public Vector3 LocalPosition
    {
        get
        {
            Layouts.Settle();
            return localPosition;
        }
        set
        {
            if (isDead)
                return;

            Layouts.Settle();
            localPosition = value;
            rect?.FollowTransform();
            Invalidate();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (isDead)
                return;

            localRotation = value;
            Invalidate();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (isDead)
                return;

            localScale = value;
            Invalidate();
        }
    }

    /// <summary>The local rotation about z, from -180 to 180.</summary>
    public float LocalAngle
    {
        get => Rotations.AngleOf(localRotation);
        set => LocalRotation = Rotations.About(value);
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = parent is null ? value : parent.InverseTransformPoint(value);
    }

    public Quaternion Rotation
    {
        get => parent is null ? localRotation : Quaternion.Normalize(parent.Rotation * localRotation);
        set => LocalRotation = parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value);
    }

    /// <summary>The world rotation about z.</summary>
    public float Angle
    {
        get => Rotations.AngleOf(Rotation);
        set => Rotation = Rotations.About(value);
    }

    /// <summary>The world scale; negative on mirrored axes.</summary>
    public Vector3 WorldScale => Vector3.CopySign(LengthsOf(World), Sign);

    /// <summary>The local-to-world matrix.</summary>
    public Matrix4x4 World
    {
        get
        {
            Layouts.Settle();
            return Placement;
        }
    }

    public Transform? Parent => parent;

    /// <summary>In their order, which is also the order of drawing within a canvas.</summary>
    public IReadOnlyList<Transform> Children => children;

    /// <summary>The index among the parent's children, or among the roots of the scene.</summary>
    public int SiblingIndex
    {
        get => parent is null ? Owner.Scene.roots.IndexOf(Owner) : parent.children.IndexOf(this);
        set
        {
            if (isDead)
                return;

            if (parent is null)
                Move(Owner.Scene.roots, Owner, value);
            else
                Move(parent.children, this, value);
            HierarchyVersion++;
            Layouts.Remeasure(this);
        }
    }

    internal Vector3 StoredPosition => localPosition;

    internal List<Transform> ChildList => children;

    /// <summary>Incremented whenever any object changes its parent or its sibling index.</summary>
    internal static int HierarchyVersion { get; private set; }

    /// <summary>Whether the object is being destroyed or dead: it can no longer be activated, reparented or given children.</summary>
    internal bool IsEnding => isMarked || isDead;

    /// <summary>The world matrix, without settling pending layouts first.</summary>
    Matrix4x4 Placement
    {
        get
        {
            if (isStale && !isDead)
                Update();
            return world;
        }
    }

    Vector3 Sign => parent is null ? localScale : Vector3.CopySign(Vector3.One, localScale) * parent.Sign;

    /// <summary>From local to world.</summary>
    public Vector3 TransformPoint(Vector3 point) => Vector3.Transform(point, World);

    /// <summary>From world to local.</summary>
    public Vector3 InverseTransformPoint(Vector3 point) =>
        Matrix4x4.Invert(World, out var inverse) ? Vector3.Transform(point, inverse) : Vector3.Zero;

    /// <summary>Moves the object under a parent, whose scene it joins, or makes it a root of its scene.</summary>
    public void SetParent(Transform? parent, bool keepWorldPlacement = true) =>
        MoveTo(parent?.Owner.Scene ?? Owner.Scene, parent, keepWorldPlacement);

    /// <summary>Whether this is the other transform or one of its descendants.</summary>
    public bool IsDescendantOf(Transform other)
    {
        for (var node = this; node is not null; node = node.parent)
            if (node == other)
                return true;

        return false;
    }

    /// <summary>The child with that name, or one further down by names joined with slashes.</summary>
    public Transform? FindChild(string path)
    {
        Transform? node = this;
        foreach (var name in path.Split('/'))
            node = node?.children.Find(child => child.Owner.Name == name);

        return node;
    }

    /// <summary>Sets the position on behalf of the rectangle, without notifying it.</summary>
    internal void PlaceByRect(Vector2 position)
    {
        if (localPosition.X == position.X && localPosition.Y == position.Y)
            return;

        localPosition = new Vector3(position, localPosition.Z);
        Invalidate();
    }

    /// <summary>Caches the world matrix, so that it stays readable after destruction.</summary>
    internal void Freeze() => _ = Placement;

    internal void MoveTo(Scene scene, Transform? parent, bool keepWorldPlacement)
    {
        if (IsEnding || parent is { IsEnding: true } || parent == this.parent && scene == Owner.Scene)
            return;
        if (parent is not null && parent.IsDescendantOf(this))
            throw new InvalidOperationException($"Cannot make {parent.Owner} the parent of {Owner}: it is one of its descendants.");

        var placement = World;
        var rotation = Rotation;
        Detach();
        this.parent = parent;
        if (parent is null)
            scene.roots.Add(Owner);
        else
            parent.children.Add(this);
        Owner.TakeScene(scene);
        Layouts.Remeasure(this);
        isStale = false;
        Invalidate();

        if (keepWorldPlacement)
            SetWorldPlacement(placement, rotation);

        rect?.FollowParent(keepWorldPlacement);
        Owner.RefreshActivity();
    }

    /// <summary>Gives a new transform its first parent.</summary>
    internal void AttachTo(Transform parent)
    {
        HierarchyVersion++;
        this.parent = parent;
        parent.children.Add(this);
    }

    internal void Detach()
    {
        HierarchyVersion++;
        Layouts.Remeasure(this);
        if (parent is null)
            Owner.Scene.roots.Remove(Owner);
        else
            parent.children.Remove(this);
        parent = null;
    }

    /// <summary>Being the first component, it stops the object's routines before any disabled hook runs.</summary>
    private protected override void OnSwitched()
    {
        if (!isOn)
            Routines.Stop(Owner);
    }

    /// <summary>Marks the cached world matrix of this subtree as stale. The children of a stale transform are stale already.</summary>
    void Invalidate()
    {
        if (isStale)
            return;

        isStale = true;
        Version++;
        foreach (var child in children)
            child.Invalidate();
    }

    void Update()
    {
        var local = Matrix4x4.CreateScale(localScale);
        if (!localRotation.IsIdentity)
            local *= Matrix4x4.CreateFromQuaternion(localRotation);
        local.Translation = localPosition;
        world = parent is null ? local : local * parent.Placement;
        isStale = false;
    }

    /// <summary>Sets the local values that give this world placement under the current parent.</summary>
    void SetWorldPlacement(in Matrix4x4 placement, Quaternion rotation)
    {
        Rotation = rotation;
        if (!Matrix4x4.Invert(parent?.World ?? Matrix4x4.Identity, out var fromWorld))
            return;

        var local = placement * fromWorld;
        var scale = Vector3.CopySign(LengthsOf(local), localScale);
        if (local.GetDeterminant() * scale.X * scale.Y * scale.Z < 0)
            scale.X = -scale.X;
        if (scale.X != 0 && scale.Y != 0) // otherwise the matrix is degenerate and has no defined rotation
        {
            var x = new Vector3(local.M11, local.M12, local.M13) / scale.X;
            var y = new Vector3(local.M21, local.M22, local.M23) / scale.Y;
            LocalRotation = Rotations.FromAxes(x, y);
        }

        LocalScale = scale;
        LocalPosition = local.Translation;
    }

    static Vector3 LengthsOf(in Matrix4x4 matrix) => new(
        new Vector3(matrix.M11, matrix.M12, matrix.M13).Length(),
        new Vector3(matrix.M21, matrix.M22, matrix.M23).Length(),
        new Vector3(matrix.M31, matrix.M32, matrix.M33).Length());

    static void Move<T>(List<T> list, T item, int index)
    {
        list.Remove(item);
        list.Insert(Math.Clamp(index, 0, list.Count), item);
    }
}
