using System.Numerics;

namespace Engine.Interface;

/// <summary>
/// A rectangle anchored to its parent's: each side keeps its offset from an anchor, given in fractions of the parent. The object's
/// transform stands at the pivot, and moving either moves the other.
/// </summary>
[Single]
public sealed class RectTransform : Component
{
    [Stored] Vector2 anchorMin = new(0.5f);
    [Stored] Vector2 anchorMax = new(0.5f);
    [Stored] Vector2 pivot = new(0.5f);
    [Stored] Vector2 anchoredPosition;
    [Stored] Vector2 sizeDelta = new(100);
    [Stored] Vector2 size = new(100);
    Vector2 notifiedSize;

    /// <summary>Whether its size-changed event is queued.</summary>
    internal bool isResizeQueued;

    /// <summary>Raised after the size has changed, once the rectangles that depend on it are updated too.</summary>
    public event Action? SizeChanged;

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Set(ref anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Set(ref anchorMax, value);
    }

    /// <summary>The point of the rectangle at the transform's position, in fractions from its lower left.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Set(ref pivot, value);
    }

    /// <summary>The pivot's offset from the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => Settled(ref anchoredPosition);
        set => Set(ref anchoredPosition, value);
    }

    /// <summary>The size minus the span between the anchors; the size itself where they coincide.</summary>
    public Vector2 SizeDelta
    {
        get => Settled(ref sizeDelta);
        set => Set(ref sizeDelta, value);
    }

    public Vector2 Size
    {
        get => Settled(ref size);
        set
        {
            if (anchorMin != anchorMax)
                Layouts.Settle();
            SizeDelta = value - ParentSize * (anchorMax - anchorMin);
        }
    }

    /// <summary>The lower left corner in local space.</summary>
    public Vector2 Min => -pivot * Size;

    /// <summary>The upper right corner in local space.</summary>
    public Vector2 Max => (Vector2.One - pivot) * Size;

    Vector2 ParentSize => Transform.Parent?.rect?.size ?? Vector2.Zero;

    /// <summary>The anchors' reference point for the pivot, in the parent's local space.</summary>
    Vector2 AnchorPoint
    {
        get
        {
            var parent = Transform.Parent?.rect;
            return parent is null ? Vector2.Zero : parent.size * (anchorMin + (anchorMax - anchorMin) * pivot - parent.pivot);
        }
    }

    /// <summary>Fills the parent, with a margin at each side.</summary>
    public void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        anchorMin = Vector2.Zero;
        anchorMax = Vector2.One;
        sizeDelta = new Vector2(-left - right, -bottom - top);
        anchoredPosition = new Vector2(left, bottom) * (Vector2.One - pivot) - new Vector2(right, top) * pivot;
        Recalculate();
    }

    /// <summary>Whether the rectangle contains a world point, ignoring z.</summary>
    public bool Contains(Vector3 worldPoint)
    {
        var point = Transform.InverseTransformPoint(worldPoint);
        var min = Min;
        var max = Max;
        return point.X >= min.X && point.Y >= min.Y && point.X <= max.X && point.Y <= max.Y;
    }

    /// <summary>Initializes the anchored position from the transform's.</summary>
    internal void Attach()
    {
        FollowTransform();
        Recalculate();
    }

    internal void FollowTransform()
    {
        var position = Transform.StoredPosition;
        anchoredPosition = new Vector2(position.X, position.Y) - AnchorPoint;
    }

    internal void FollowParent(bool keepPlacement)
    {
        if (keepPlacement)
            FollowTransform();
        Recalculate();
    }

    /// <summary>Applies a layout's position, measured from the parent's upper left corner, and size.</summary>
    internal void PutBelowCorner(Vector2 corner, Vector2 newSize)
    {
        anchorMin = anchorMax = Vector2.UnitY;
        sizeDelta = newSize;
        anchoredPosition = new Vector2(corner.X + newSize.X * pivot.X, -corner.Y - newSize.Y * (1 - pivot.Y));
        Recalculate();
    }

    internal void NotifyResized()
    {
        isResizeQueued = false;
        if (size != notifiedSize && !isDead)
            Listeners.Call(SizeChanged, this, static listener => listener());
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (isDead || field == value)
            return;

        field = value;
        Recalculate();
    }

    Vector2 Settled(ref Vector2 field)
    {
        Layouts.Settle();
        return field;
    }

    /// <summary>Recomputes size and position here and in the children, and raises the size-changed events.</summary>
    void Recalculate()
    {
        if (Owner is null)
            return;

        Follow(isReshaped: true);
        Layouts.NotifyResized();
    }

    void Follow(bool isReshaped)
    {
        var newSize = ParentSize * (anchorMax - anchorMin) + sizeDelta;
        var isResized = newSize != size;
        if (isResized)
            Resize(newSize);

        Transform.PlaceByRect(AnchorPoint + anchoredPosition);
        if (isResized || isReshaped)
            foreach (var child in Transform.ChildList)
                child.rect?.Follow(isReshaped: false);
    }

    void Resize(Vector2 newSize)
    {
        if (!isResizeQueued)
        {
            isResizeQueued = true;
            notifiedSize = size;
            Layouts.QueueResized(this);
        }

        size = newSize;
        Layouts.Request(Transform);
        Layouts.Remeasure(Transform);
    }
}
