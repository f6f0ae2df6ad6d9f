namespace Engine.Interface;

/// <summary>Rows, columns and grids that must arrange their children anew. Reading any placement arranges them first.</summary>
public static class Layouts
{
    static readonly Static<List<ILayout>> waiting = new(() => []);
    static bool isWaiting;

    /// <summary>Has a layout arranged before the next look at any rectangle.</summary>
    public static void Request(ILayout layout)
    {
        if (!waiting.Value.Contains(layout))
            waiting.Value.Add(layout);
        isWaiting = true;
    }

    /// <summary>Arranges what waits; cheap when nothing does.</summary>
    public static void Settle()
    {
        if (isWaiting)
            ArrangeAll();
    }

    static void ArrangeAll()
    {
        isWaiting = false;
        var layouts = waiting.Value;
        for (var i = 0; i < layouts.Count; i++)
            if (layouts[i].IsAlive())
                layouts[i].Arrange();
        layouts.Clear();
    }
}
