namespace Engine.Sound;

/// <summary>The decoded samples of a clip, readable from the start while the rest is still being decoded.</summary>
sealed class SoundSamples(int length, int rate)
{
    /// <summary>Interleaved stereo samples. The first pair is repeated at the end, for interpolation.</summary>
    internal short[] stereo = [];
    internal readonly int length = length;
    internal readonly int rate = rate;

    /// <summary>How many pairs can be read.</summary>
    internal volatile int ready;

    /// <summary>Allocates the buffer on the decoding thread, since that is too slow for the audio thread.</summary>
    internal void Begin() => stereo = new short[2 * length + 2];

    internal void Finish()
    {
        stereo[^2] = stereo[0];
        stereo[^1] = stereo[1];
        ready = length;
    }
}
