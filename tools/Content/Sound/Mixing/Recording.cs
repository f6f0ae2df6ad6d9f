using Content.Sound.Instruments;

namespace Content.Sound.Mixing;

/// <summary>A stereo buffer at 44,100 samples per second.</summary>
public sealed class Recording(int length)
{
    public const int Rate = Layer.Rate;

    public float[] Left { get; } = new float[length];
    public float[] Right { get; } = new float[length];
    public int Length => Left.Length;

    public float Peak => Math.Max(Highest(Left), Highest(Right));

    /// <summary>Interleaved 16-bit samples, as files hold them.</summary>
    public short[] ToStereo()
    {
        var stereo = new short[2 * Length];
        for (var i = 0; i < Length; i++)
        {
            stereo[2 * i] = Round(Left[i]);
            stereo[2 * i + 1] = Round(Right[i]);
        }
        return stereo;
    }

    /// <summary>Mixes in a mono signal with equal-power panning.</summary>
    public void Add(ReadOnlySpan<float> samples, int start, double gain, double pan)
    {
        var angle = (Math.Clamp(pan, -1, 1) + 1) * Math.PI / 4;
        Add(Left, samples, start, (float)(gain * Math.Cos(angle)));
        Add(Right, samples, start, (float)(gain * Math.Sin(angle)));
    }

    public void Scale(double gain)
    {
        foreach (var channel in (float[][])[Left, Right])
            for (var i = 0; i < channel.Length; i++)
                channel[i] *= (float)gain;
    }

    /// <summary>Cuts it to a loop length, and mixes the tail into the beginning.</summary>
    public Recording Looped(int length)
    {
        var loop = new Recording(length);
        for (var i = 0; i < Length; i++)
        {
            loop.Left[i % length] += Left[i];
            loop.Right[i % length] += Right[i];
        }
        return loop;
    }

    /// <summary>Trims the trailing silence and fades out the end.</summary>
    public Recording Trimmed(int shortest)
    {
        const int Fade = Rate / 20;
        var silence = 0.001f * Peak;
        var length = Length;
        while (length > shortest && Math.Abs(Left[length - 1]) <= silence && Math.Abs(Right[length - 1]) <= silence)
            length--;

        var trimmed = new Recording(length);
        for (var i = 0; i < length; i++)
        {
            var fade = Math.Min(1, (length - 1f - i) / Fade);
            trimmed.Left[i] = Left[i] * fade;
            trimmed.Right[i] = Right[i] * fade;
        }
        return trimmed;
    }

    static void Add(float[] channel, ReadOnlySpan<float> samples, int start, float gain)
    {
        var count = Math.Min(samples.Length, channel.Length - start);
        for (var i = 0; i < count; i++)
            channel[start + i] += samples[i] * gain;
    }

    static short Round(float sample) => (short)Math.Clamp(Math.Round(sample * 32767), short.MinValue, short.MaxValue);

    static float Highest(float[] channel) => channel.Length == 0 ? 0 : channel.Max(Math.Abs);
}
