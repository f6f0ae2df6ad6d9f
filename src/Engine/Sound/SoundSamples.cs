namespace Engine.Sound;

/// <summary>The decoded samples of a clip, readable from the start while the rest is still being decoded.</summary>
sealed class SoundSamples(int length, int rate)
{
    /// <summary>Left and right in turn. The first pair stands once more at the end, for reading between two of them.</summary>
    internal short[] stereo = [];
    internal readonly int length = length;
    internal readonly int rate = rate;

    /// <summary>How many pairs can be read.</summary>
    internal volatile int ready;

    /// <summary>Takes the memory, which for music is too slow for the threads that play it.</summary>
    internal void Begin() => stereo = new short[2 * length + 2];

    internal void Finish()
    {
        stereo[^2] = stereo[0];
        stereo[^1] = stereo[1];
        ready = length;
    }
}
