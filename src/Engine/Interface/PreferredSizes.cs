namespace Engine.Interface;

/// <summary>The preferred and flexible sizes of a layout's children.</summary>
static class PreferredSizes
{
    internal static float WidthOf(RectTransform item, Sizing sizing)
    {
        if (sizing == Sizing.Own)
            return item.Transform.layout is { Enabled: true, FitsWidth: true } layout ? layout.PreferredWidth : item.Size.X;
        if (item.Find<LayoutItem>()?.PreferredWidth is { } fixedWidth)
            return fixedWidth;

        var width = 0f;
        foreach (var component in item.Owner.ComponentList)
            if (component is IMeasured { } measured && component is { Enabled: true, isMarked: false })
                width = MathF.Max(width, measured.PreferredWidth);

        return width;
    }

    internal static float HeightOf(RectTransform item, float width, Sizing sizing)
    {
        if (sizing == Sizing.Own)
            return item.Transform.layout is { Enabled: true, FitsHeight: true } layout ? layout.PreferredHeightAt(width) : item.Size.Y;
        if (item.Find<LayoutItem>()?.PreferredHeight is { } fixedHeight)
            return fixedHeight;

        var height = 0f;
        foreach (var component in item.Owner.ComponentList)
            if (component is IMeasured { } measured && component is { Enabled: true, isMarked: false })
                height = MathF.Max(height, measured.PreferredHeightAt(width));

        return height;
    }

    /// <summary>An item's weight in sharing the leftover space.</summary>
    internal static float FlexibleWidthOf(RectTransform item, Sizing sizing) => Flexible(item.Find<LayoutItem>()?.FlexibleWidth, sizing);

    internal static float FlexibleHeightOf(RectTransform item, Sizing sizing) => Flexible(item.Find<LayoutItem>()?.FlexibleHeight, sizing);

    static float Flexible(float? own, Sizing sizing) => sizing switch
    {
        Sizing.Own => 0,
        Sizing.Preferred => own ?? 0,
        _ => own > 0 ? own.Value : 1,
    };
}
