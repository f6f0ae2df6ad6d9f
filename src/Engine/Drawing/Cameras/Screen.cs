namespace Engine.Drawing;

/// <summary>
/// The virtual portrait screen that the game is laid out for, letterboxed into the window. Its origin is the lower left corner.
/// </summary>
public static class Screen
{
    public const int Width = 1080;
    public const int Height = 1920;

    static readonly Static<float> density = new(() => 1);
    static readonly Static<float> maxDensity = new(() => float.PositiveInfinity);
    static readonly Static<float> dotsPerInch = new(() => 96);

    static readonly Static<IPainter?> painter = new(() => null);

    /// <summary>The window's renderer; null without a window.</summary>
    public static IPainter? Painter
    {
        get => painter.Value;
        set => painter.Value = value;
    }

    /// <summary>Window pixels per screen unit.</summary>
    public static float Density
    {
        get => density.Value;
        set => density.Value = value;
    }

    /// <summary>The highest density that is rendered; a larger window scales the picture up.</summary>
    public static float MaxDensity
    {
        get => maxDensity.Value;
        set => maxDensity.Value = value;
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
