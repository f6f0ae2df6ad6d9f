namespace Engine.Tweens;

/// <summary>Deterministic hash noise.</summary>
static class Noise
{
    /// <summary>From 0 up to, but not including, 1.</summary>
    internal static float At(int seed, int index)
    {
        var bits = (uint)seed * 0x9E3779B1 ^ (uint)index * 0x85EBCA77;
        bits = (bits ^ bits >> 15) * 0x2C1B3C6D;
        bits = (bits ^ bits >> 12) * 0x297A2D39;
        return (bits >> 8) / (float)(1 << 24);
    }
}
