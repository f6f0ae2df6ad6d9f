namespace Engine.Drawing;

/// <summary>All enabled canvases.</summary>
public static class Canvases
{
    static readonly Static<List<Canvas>> all = new(() => []);

    public static IReadOnlyList<Canvas> All => all.Value;

    internal static List<Canvas> Drawn => all.Value;

    /// <summary>Incremented whenever the graphics of a canvas may have changed.</summary>
    internal static int Version { get; private set; }

    internal static void Change() => Version++;

    internal static void Switch(Canvas canvas, bool isOn)
    {
        Change();
        if (isOn)
            all.Value.Add(canvas);
        else
            all.Value.Remove(canvas);
    }

    /// <summary>Fits every canvas to its camera.</summary>
    internal static void FitToCameras()
    {
        foreach (var canvas in all.Value)
            canvas.FitToCamera();
    }
}
