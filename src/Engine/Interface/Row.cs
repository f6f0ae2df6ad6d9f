using System.Numerics;

namespace Engine.Interface;

/// <summary>Places its children side by side, the first at the left.</summary>
public sealed class Row : LineLayout
{
    private protected override float MeasureWidth()
    {
        var width = Gaps;
        foreach (var item in items)
            width += PreferredSizes.WidthOf(item, Widths);

        return width;
    }

    private protected override float MeasureHeight(float width)
    {
        ShareWidth(width);
        var height = 0f;
        for (var i = 0; i < items.Count; i++)
            height = MathF.Max(height, PreferredSizes.HeightOf(items[i], sizes[i], Heights));

        return height;
    }

    private protected override void Arrange(Vector2 available)
    {
        var left = (available.X - ShareWidth(available.X)) * Alignment.X;
        for (var i = 0; i < items.Count; i++)
        {
            var preferred = PreferredSizes.HeightOf(items[i], sizes[i], Heights);
            var height = Across(preferred, available.Y, Heights, PreferredSizes.FlexibleHeightOf(items[i], Heights));
            Put(items[i], left, (available.Y - height) * (1 - Alignment.Y), sizes[i], height);
            left += sizes[i] + Spacing;
        }
    }

    /// <summary>Computes each item's width and returns the total.</summary>
    float ShareWidth(float width)
    {
        BeginSharing();
        foreach (var item in items)
            AddPreferred(PreferredSizes.WidthOf(item, Widths), PreferredSizes.FlexibleWidthOf(item, Widths));

        return Share(width, Widths);
    }
}
