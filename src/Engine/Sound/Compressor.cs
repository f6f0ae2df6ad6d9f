namespace Engine.Sound;

/// <summary>
/// Follows the loudness of a group, a block at a time, and gives the gain that holds it down. It rises slowly enough to leave a single
/// hit its strength.
/// </summary>
sealed class Compressor(float threshold, float ratio)
{
    const float RiseSeconds = 0.12f;
    const float FallSeconds = 0.6f;

    static readonly float rise = Weight(RiseSeconds);
    static readonly float fall = Weight(FallSeconds);

    float power;

    /// <param name="stereo">The next block; empty for silence.</param>
    internal float GainFor(ReadOnlySpan<float> stereo)
    {
        var sum = 0f;
        foreach (var sample in stereo)
            sum += sample * sample;
        var latest = sum / Mixer.BlockLength;
        power += (latest - power) * (latest > power ? rise : fall);

        var excess = 10 * MathF.Log10(Math.Max(power, 1e-9f)) - threshold;
        return excess <= 0 ? 1 : MathF.Pow(10, -excess * (1 - 1 / ratio) / 20);
    }

    /// <summary>The part of a difference that one block makes up.</summary>
    static float Weight(float seconds) => 1 - MathF.Exp(-Mixer.BlockLength / (seconds * Mixer.SampleRate));
}
