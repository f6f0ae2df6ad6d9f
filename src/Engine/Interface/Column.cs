using System.Numerics;

namespace Engine.Interface;

/// <summary>Places its children one below the other, the first at the top.</summary>
public sealed class Column : LineLayout
{
    private protected override float MeasureWidth()
    {
        var width = 0f;
        foreach (var item in items)
            width = MathF.Max(width, PreferredSizes.WidthOf(item, Widths));

        return width;
    }

    private protected override float MeasureHeight(float width)
    {
        var height = Gaps;
        foreach (var item in items)
            height += PreferredSizes.HeightOf(item, WidthIn(width, item), Heights);

        return height;
    }

    private protected override void Arrange(Vector2 available)
    {
        BeginSharing();
        foreach (var item in items)
            AddPreferred(PreferredSizes.HeightOf(item, WidthIn(available.X, item), Heights), PreferredSizes.FlexibleHeightOf(item, Heights));

        var top = (available.Y - Share(available.Y, Heights)) * (1 - Alignment.Y);
        for (var i = 0; i < items.Count; i++)
        {
            var width = WidthIn(available.X, items[i]);
            Put(items[i], (available.X - width) * Alignment.X, top, width, sizes[i]);
            top += sizes[i] + Spacing;
        }
    }

    float WidthIn(float available, RectTransform item) =>
        Across(PreferredSizes.WidthOf(item, Widths), available, Widths, PreferredSizes.FlexibleWidthOf(item, Widths));
}
