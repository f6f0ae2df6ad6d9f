namespace Content.Sound.Instruments;

/// <summary>Random numbers that are the same in every build.</summary>
public struct Noise(int seed)
{
    uint state = (uint)seed * 747796405 + 2891336453;

    /// <summary>From -1 to 1.</summary>
    public double Next()
    {
        state = state * 747796405 + 2891336453;
        var word = ((state >> (int)((state >> 28) + 4)) ^ state) * 277803737;
        return ((word >> 22) ^ word) / 2147483648.0 - 1;
    }
}
