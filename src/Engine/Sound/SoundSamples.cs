namespace Engine.Sound;

/// <summary>The decoded samples of a clip, readable from the start while the rest is still being decoded.</summary>
sealed class SoundSamples(int length, int rate)
{
    /// <summary>Left and right in turn. The first pair stands once more at the end, for reading between two of them.</summary>
    internal readonly short[] stereo = new short[2 * length + 2];
    internal readonly int length = length;
    internal readonly int rate = rate;

    /// <summary>How many pairs can be read.</summary>
    internal volatile int ready;

    internal void Finish()
    {
        stereo[^2] = stereo[0];
        stereo[^1] = stereo[1];
        ready = length;
    }
}
