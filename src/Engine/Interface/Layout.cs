using System.Numerics;
using Engine.Drawing;

namespace Engine.Interface;

/// <summary>Base of layouts, which arrange their active children in sibling order and can resize themselves to fit them.</summary>
[Single]
[Requires(typeof(RectTransform))]
public abstract class Layout : Component, IMeasured
{
    /// <summary>Whether it is queued to be arranged.</summary>
    internal bool isWaiting;

    /// <summary>Set while it arranges, so that its own changes don't queue it again.</summary>
    internal bool isArranging;

    /// <summary>The children to place.</summary>
    private protected readonly List<RectTransform> items = [];

    [Stored] Border padding;
    [Stored] Vector2 alignment = new(0, 1);
    [Stored] bool fitsWidth;
    [Stored] bool fitsHeight;

    public Border Padding
    {
        get => padding;
        set => Set(ref padding, value);
    }

    /// <summary>The alignment of the children in a larger rectangle, in fractions from its lower left.</summary>
    public Vector2 Alignment
    {
        get => alignment;
        set => Set(ref alignment, value);
    }

    /// <summary>Whether it sets its own width to fit its children.</summary>
    public bool FitsWidth
    {
        get => fitsWidth;
        set => Set(ref fitsWidth, value);
    }

    /// <summary>Whether it sets its own height to fit its children.</summary>
    public bool FitsHeight
    {
        get => fitsHeight;
        set => Set(ref fitsHeight, value);
    }

    public float PreferredWidth
    {
        get
        {
            Layouts.Settle();
            Collect();
            return MeasureWidth() + padding.Left + padding.Right;
        }
    }

    public float PreferredHeightAt(float width)
    {
        Layouts.Settle();
        Collect();
        return MeasureHeight(width - padding.Left - padding.Right) + padding.Bottom + padding.Top;
    }

    internal void ArrangeNow()
    {
        isWaiting = false;
        if (isDead || !Enabled)
            return;

        isArranging = true;
        try
        {
            Arrange(Transform.rect!);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, ToString());
        }

        isArranging = false;
    }

    private protected abstract float MeasureWidth();

    private protected abstract float MeasureHeight(float width);

    /// <summary>Arranges all items in the available size, which excludes the padding.</summary>
    private protected abstract void Arrange(Vector2 available);

    /// <summary>Positions an item, measured from the upper left corner inside the padding.</summary>
    private protected void Put(RectTransform item, float left, float top, float width, float height) =>
        item.PutBelowCorner(new Vector2(padding.Left + left, padding.Top + top), new Vector2(width, height));

    private protected void Set<T>(ref T field, T value)
    {
        field = value;
        Layouts.Request(Transform);
    }

    private protected override void OnSwitched() => Layouts.Request(Transform);

    void Arrange(RectTransform rect)
    {
        if (fitsWidth)
            rect.Size = rect.Size with { X = PreferredWidth };
        if (fitsHeight)
            rect.Size = rect.Size with { Y = PreferredHeightAt(rect.Size.X) };
        Collect();
        Arrange(rect.Size - new Vector2(padding.Left + padding.Right, padding.Bottom + padding.Top));
    }

    void Collect()
    {
        items.Clear();
        foreach (var child in Transform.ChildList)
            if (child.rect is { } rect && child.Owner is { IsActiveSelf: true, isMarked: false } && rect.Find<LayoutItem>() is not { IsFree: true })
                items.Add(rect);
    }
}
