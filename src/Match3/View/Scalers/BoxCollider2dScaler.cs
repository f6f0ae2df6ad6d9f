/*
 * Fits a box collider to its object's rectangle, on creation and again whenever the rectangle
 * changes size or an inset is set; all these paths end in Refresh, which recomputes size and
 * offset from scratch.
 */
using System.Numerics;
using Engine;
using Engine.Interface;
using Engine.Touch;

namespace Modules.Match3;

/// <summary>Keeps the box collider on the same object at the size of its rectangle, less four insets. Not used by the game.</summary>
[Requires(typeof(RectTransform), typeof(BoxCollider))]
public sealed class BoxCollider2dScaler : Component
{
    [Stored] float left;
    [Stored] float top;
    [Stored] float right;
    [Stored] float bottom;

    public float Left
    {
        get => left;
        set => SetInset(out left, value);
    }

    public float Top
    {
        get => top;
        set => SetInset(out top, value);
    }

    public float Right
    {
        get => right;
        set => SetInset(out right, value);
    }

    public float Bottom
    {
        get => bottom;
        set => SetInset(out bottom, value);
    }

    protected override void OnCreated()
    {
        Get<RectTransform>().SizeChanged += Refresh;
        Refresh();
    }

    /// <summary>
    /// The out parameter writes the backing field itself, so Refresh already reads the new inset.
    /// </summary>
    void SetInset(out float inset, float value)
    {
        inset = value;
        Refresh();
    }

    void Refresh()
    {
        if (Find<RectTransform>() is not { } rectangle || Find<BoxCollider>() is not { } collider)
            return;

        // A rectangle from (-50, -50) to (50, 50) with left 10 and no other inset gives size (90,
        // 100) and offset (5, 0).
        var min = rectangle.Min + new Vector2(left, bottom);
        var max = rectangle.Max - new Vector2(right, top);
        collider.size = max - min;
        collider.offset = (min + max) / 2;
    }
}
