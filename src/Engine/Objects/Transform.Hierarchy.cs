using Engine.Interface;

namespace Engine;

/// <summary>Parents, children and the order among siblings.</summary>
public sealed partial class Transform
{
    readonly List<Transform> children = [];
    Transform? parent;

    public Transform? Parent => parent;

    /// <summary>In their order, which is also the order of drawing within a canvas.</summary>
    public IReadOnlyList<Transform> Children => children;

    /// <summary>The place among the parent's children, or among the roots of the scene.</summary>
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

    internal List<Transform> ChildList => children;

    /// <summary>Grows whenever any object changes its parent or its place among siblings.</summary>
    internal static int HierarchyVersion { get; private set; }

    /// <summary>The object's last hooks run or are through: it can't be switched, moved or given children any more.</summary>
    internal bool IsEnding => isMarked || isDead;

    /// <summary>Hangs the object below another, whose scene it joins, or at the top of its scene.</summary>
    public void SetParent(Transform? parent, bool keepWorldPlacement = true) =>
        MoveTo(parent?.Owner.Scene ?? Owner.Scene, parent, keepWorldPlacement);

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
        Touch();

        if (keepWorldPlacement)
            Take(placement, rotation);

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

    /// <summary>Itself or below it.</summary>
    public bool IsDescendantOf(Transform other)
    {
        for (var place = this; place is not null; place = place.parent)
            if (place == other)
                return true;

        return false;
    }

    /// <summary>The child with that name, or one further down by names joined with slashes.</summary>
    public Transform? FindChild(string path)
    {
        Transform? place = this;
        foreach (var name in path.Split('/'))
            place = place?.children.Find(child => child.Owner.Name == name);

        return place;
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

    static void Move<T>(List<T> list, T item, int index)
    {
        list.Remove(item);
        list.Insert(Math.Clamp(index, 0, list.Count), item);
    }
}
