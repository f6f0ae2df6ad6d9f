namespace Engine.Interface;

/// <summary>What rows and columns have in common.</summary>
public abstract class LineLayout : Layout
{
    /// <summary>What each item gets along the line.</summary>
    private protected readonly List<float> sizes = [];
    readonly List<float> flexible = [];

    [Stored] float spacing;
    [Stored] Sizing widths;
    [Stored] Sizing heights;

    /// <summary>Between one child and the next.</summary>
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
    private protected void AddPreferred(float size, float share)
    {
        sizes.Add(size);
        flexible.Add(share);
    }

    /// <summary>
    /// Distributes the length: surplus goes to flexible items, and a shortfall is taken from all in proportion unless they keep
    /// their own size. Returns the total used.
    /// </summary>
    private protected float Share(float room, Sizing sizing)
    {
        var wanted = sizes.Sum();
        var shares = flexible.Sum();
        var spare = room - Gaps - wanted;
        for (var i = 0; i < sizes.Count; i++)
            if (spare > 0 && shares > 0)
                sizes[i] += spare * flexible[i] / shares;
            else if (spare < 0 && sizing != Sizing.Own && wanted > 0)
                sizes[i] = MathF.Max(0, sizes[i] + spare * sizes[i] / wanted);

        return sizes.Sum() + Gaps;
    }

    /// <summary>The size of an item across the line.</summary>
    private protected static float Across(float preferred, float room, Sizing sizing, float share) =>
        sizing == Sizing.Own ? preferred : share > 0 ? room : MathF.Min(preferred, room);
}
