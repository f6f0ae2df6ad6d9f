namespace Engine.Interface;

/// <summary>
/// Lazy layout: reading a position or size first arranges the stale layouts, outermost first. Size-changed events follow, and may
/// cause more changes.
/// </summary>
public static class Layouts
{
    /// <summary>Stops layouts that never converge.</summary>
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

    /// <summary>Marks the layouts above an object as stale, because its preferred size has changed.</summary>
    public static void Remeasure(Transform node) => Request(node.Parent);

    /// <summary>Brings everything up to date; cheap when it is.</summary>
    public static void Settle()
    {
        if (state.Value is { isWaiting: true, isArranging: false })
            ArrangeAll(state.Value);
    }

    /// <summary>Queues an object's layout, and those above it, to be arranged before any rectangle is next read.</summary>
    internal static void Request(Transform? node)
    {
        for (; node?.layout is { } layout; node = node.Parent)
        {
            if (layout.isArranging)
                return;
            if (layout.isWaiting)
                continue;

            layout.isWaiting = state.Value.isWaiting = true;
            state.Value.waiting.Add(layout);
        }
    }

    /// <summary>Queues a rectangle's size-changed event until the current change has finished.</summary>
    internal static void QueueResized(RectTransform rect) => state.Value.resized.Add(rect);

    /// <summary>Raises the queued size-changed events, including those queued meanwhile.</summary>
    internal static void NotifyResized()
    {
        var current = state.Value;
        var rects = current.resized;
        if (rects.Count == 0 || current.isArranging || current.isNotifying)
            return;

        current.isNotifying = true;
        for (var i = 0; i < rects.Count && IsBelowLimit(i); i++)
            rects[i].NotifyResized();
        foreach (var rect in rects)
            rect.isResizeQueued = false;
        rects.Clear();
        current.isNotifying = false;
    }

    static void ArrangeAll(State current)
    {
        current.isArranging = true;
        var layouts = current.waiting;
        for (var i = 0; i < layouts.Count && IsBelowLimit(i); i++)
            while (layouts[i].isWaiting)
                Outermost(layouts[i]).ArrangeNow();
        foreach (var layout in layouts)
            layout.isWaiting = false;
        layouts.Clear();
        current.isWaiting = current.isArranging = false;
        NotifyResized();
    }

    static Layout Outermost(Layout layout)
    {
        var outermost = layout;
        for (var node = layout.Transform.Parent; node is not null; node = node.Parent)
            if (node.layout is { isWaiting: true } outer)
                outermost = outer;

        return outermost;
    }

    static bool IsBelowLimit(int count)
    {
        if (count == Limit)
            Log.Error("The layout does not converge: sizes in the interface depend on each other.");
        return count < Limit;
    }
}
