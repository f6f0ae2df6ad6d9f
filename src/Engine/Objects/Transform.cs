using System.Numerics;
using Engine.Interface;

namespace Engine;

/// <summary>
/// The place of a scene object among others: its parent and children, and where it stands, how it is turned and sized.
/// x runs right, y up, and a smaller z is nearer. Angles are degrees, counter-clockwise.
/// </summary>
[Single]
public sealed partial class Transform : Component
{
    [Stored] Vector3 localPosition;
    [Stored] Quaternion localRotation = Quaternion.Identity;
    [Stored] Vector3 localScale = Vector3.One;

    /// <summary>The rectangle that places this transform, if the object has one.</summary>
    internal RectTransform? rect;

    /// <summary>What places the rectangles below, if the object has it.</summary>
    internal Layout? layout;

    /// <summary>Grows whenever the placement in the world may have changed.</summary>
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
            Touch();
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
            Touch();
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
            Touch();
        }
    }

    /// <summary>The turn about the viewing axis against the parent, from -180 to 180.</summary>
    public float LocalAngle
    {
        get => Rotations.AngleOf(localRotation);
        set => LocalRotation = Rotations.About(value);
    }

    /// <summary>Places the transform for its rectangle, which knows already.</summary>
    internal void PlaceByRect(Vector2 position)
    {
        if (localPosition.X == position.X && localPosition.Y == position.Y)
            return;

        localPosition = new Vector3(position, localPosition.Z);
        Touch();
    }

    internal Vector3 StoredPosition => localPosition;

    /// <summary>As the first component it ends the object's routines before any disabled hook runs.</summary>
    private protected override void OnSwitched()
    {
        if (!isOn)
            Routines.Stop(Owner);
    }

    /// <summary>Has this and everything below placed anew when next asked. What is stale already has told its children.</summary>
    void Touch()
    {
        if (isStale)
            return;

        isStale = true;
        Version++;
        foreach (var child in children)
            child.Touch();
    }
}
