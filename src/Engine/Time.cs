namespace Engine;

/// <summary>The game's clocks, advanced once a frame.</summary>
public static class Time
{
    sealed class Clocks
    {
        internal float scale = 1;
        internal float delta;
        internal float realDelta;
        internal double now;
        internal double realNow;
        internal int frame;
    }

    static readonly Static<Clocks> clocks = new(() => new Clocks());

    /// <summary>The time scale, from 0 to 100. At 0, frames, the interface and everything unscaled keep running.</summary>
    public static float Scale
    {
        get => clocks.Value.scale;
        set => clocks.Value.scale = Math.Clamp(value, 0, 100);
    }

    /// <summary>Scaled seconds since the last frame.</summary>
    public static float Delta => clocks.Value.delta;

    /// <summary>Unscaled seconds since the last frame.</summary>
    public static float RealDelta => clocks.Value.realDelta;

    /// <summary>Scaled seconds since the start.</summary>
    public static double Now => clocks.Value.now;

    /// <summary>Unscaled seconds since the start.</summary>
    public static double RealNow => clocks.Value.realNow;

    /// <summary>Frames since the start. What happens between two frames belongs to the first of them.</summary>
    public static int Frame => clocks.Value.frame;

    internal static void BeginFrame() => clocks.Value.frame++;

    internal static void Advance(float seconds)
    {
        var value = clocks.Value;
        value.realDelta = seconds;
        value.delta = seconds * value.scale;
        value.realNow += seconds;
        value.now += value.delta;
    }
}
