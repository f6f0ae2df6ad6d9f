namespace Engine.Drawing;

/// <summary>
/// The upright screen that the whole game is laid out for. Whatever window there is shows it whole, in the middle.
/// Its points are counted from the lower left.
/// </summary>
public static class Screen
{
    public const int Width = 1080;
    public const int Height = 1920;

    static readonly Static<float> density = new(() => 1);
    static readonly Static<float> mostDensity = new(() => float.PositiveInfinity);
    static readonly Static<float> dotsPerInch = new(() => 96);

    static readonly Static<IPainter?> painter = new(() => null);

    /// <summary>What draws on it; null without a window.</summary>
    public static IPainter? Painter
    {
        get => painter.Value;
        set => painter.Value = value;
    }

    /// <summary>Pixels of the window that one unit of the screen takes.</summary>
    public static float Density
    {
        get => density.Value;
        set => density.Value = value;
    }

    /// <summary>The highest density that is rendered; a larger window scales the picture up.</summary>
    public static float MostDensity
    {
        get => mostDensity.Value;
        set => mostDensity.Value = value;
    }

    /// <summary>The display's pixel density, set by the window.</summary>
    public static float DotsPerInch
    {
        get => dotsPerInch.Value;
        set => dotsPerInch.Value = value;
    }

    /// <summary>The part without notches and round corners.</summary>
    public static Rect SafeArea => Rect.FromSize(0, 0, Width, Height);
}
