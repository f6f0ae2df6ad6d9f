namespace Engine.Interface;

/// <summary>Base of <see cref="Row"/> and <see cref="Column"/>.</summary>
public abstract class LineLayout : Layout
{
    /// <summary>Each item's size along the main axis.</summary>
    private protected readonly List<float> sizes = [];
    readonly List<float> flexible = [];

    [Stored] float spacing;
    [Stored] Sizing widths;
    [Stored] Sizing heights;

    /// <summary>The gap between neighbouring children.</summary>
    public float Spacing
    {
        get => spacing;
        set => Set(ref spacing, value);
    }

    /// <summary>What the children's widths come from.</summary>
    public Sizing Widths
    {
        get => widths;
        set => Set(ref widths, value);
    }

    /// <summary>What the children's heights come from.</summary>
    public Sizing Heights
    {
        get => heights;
        set => Set(ref heights, value);
    }

    private protected float Gaps => spacing * Math.Max(0, items.Count - 1);

    /// <summary>Clears the requested sizes.</summary>
    private protected void BeginSharing()
    {
        sizes.Clear();
        flexible.Clear();
    }

    /// <summary>Adds the next item's preferred size along the line and its flexible weight.</summary>
    private protected void AddPreferred(float size, float weight)
    {
        sizes.Add(size);
        flexible.Add(weight);
    }

    /// <summary>
    /// Distributes the length: surplus goes to flexible items, and a shortfall is taken from all in proportion unless they keep
    /// their own size. Returns the total used.
    /// </summary>
    private protected float Share(float available, Sizing sizing)
    {
        var wanted = sizes.Sum();
        var totalWeight = flexible.Sum();
        var spare = available - Gaps - wanted;
        for (var i = 0; i < sizes.Count; i++)
            if (spare > 0 && totalWeight > 0)
                sizes[i] += spare * flexible[i] / totalWeight;
            else if (spare < 0 && sizing != Sizing.Own && wanted > 0)
                sizes[i] = MathF.Max(0, sizes[i] + spare * sizes[i] / wanted);

        return sizes.Sum() + Gaps;
    }

    /// <summary>The size of an item on the cross axis.</summary>
    private protected static float Across(float preferred, float available, Sizing sizing, float weight) =>
        sizing == Sizing.Own ? preferred : weight > 0 ? available : MathF.Min(preferred, available);
}
