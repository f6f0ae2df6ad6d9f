namespace Engine.Interface;

/// <summary>
/// Keeps rectangles right: whoever reads a place or a size first has the layouts that are out of date arranged, the outermost
/// first. Then everybody hears whose size has changed, and may change more.
/// </summary>
public static class Layouts
{
    /// <summary>More than any screen needs; a layout that never comes to rest stops here.</summary>
    const int Limit = 20_000;

    sealed class State
    {
        internal readonly List<Layout> waiting = [];
        internal readonly List<RectTransform> resized = [];
        internal bool isWaiting;
        internal bool isArranging;
        internal bool isNotifying;
    }

    static readonly Static<State> state = new(() => new State());

    /// <summary>An object would like another size than before: the layouts around it are out of date.</summary>
    public static void Remeasure(Transform place) => Request(place.Parent);

    /// <summary>Brings everything up to date; cheap when it is.</summary>
    public static void Settle()
    {
        if (state.Value is { isWaiting: true, isArranging: false })
            ArrangeAll(state.Value);
    }

    /// <summary>Has the layout on an object arranged before the next look at any rectangle, with those around it.</summary>
    internal static void Request(Transform? place)
    {
        for (; place?.layout is { } layout; place = place.Parent)
        {
            if (layout.isArranging)
                return;
            if (layout.isWaiting)
                continue;

            layout.isWaiting = state.Value.isWaiting = true;
            state.Value.waiting.Add(layout);
        }
    }

    /// <summary>A rectangle has another size. It is told when the change that led to it is through.</summary>
    internal static void QueueResized(RectTransform rect) => state.Value.resized.Add(rect);

    /// <summary>Tells the rectangles that have another size, also those that change while others are told.</summary>
    internal static void NotifyResized()
    {
        var now = state.Value;
        var rects = now.resized;
        if (rects.Count == 0 || now.isArranging || now.isNotifying)
            return;

        now.isNotifying = true;
        for (var i = 0; i < rects.Count && IsBelowLimit(i); i++)
            rects[i].NotifyResized();
        foreach (var rect in rects)
            rect.isResizeQueued = false;
        rects.Clear();
        now.isNotifying = false;
    }

    static void ArrangeAll(State now)
    {
        now.isArranging = true;
        var layouts = now.waiting;
        for (var i = 0; i < layouts.Count && IsBelowLimit(i); i++)
            while (layouts[i].isWaiting)
                Outermost(layouts[i]).ArrangeNow();
        foreach (var layout in layouts)
            layout.isWaiting = false;
        layouts.Clear();
        now.isWaiting = now.isArranging = false;
        NotifyResized();
    }

    static Layout Outermost(Layout layout)
    {
        var outermost = layout;
        for (var place = layout.Transform.Parent; place is not null; place = place.Parent)
            if (place.layout is { isWaiting: true } outer)
                outermost = outer;

        return outermost;
    }

    static bool IsBelowLimit(int count)
    {
        if (count == Limit)
            Log.Error("Sizes in the interface depend on each other and never come to rest.");
        return count < Limit;
    }
}
