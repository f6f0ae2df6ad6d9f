using Engine.Formats;

namespace Engine.Sound;

/// <summary>
/// A sound or a piece of music. It is decoded on another thread when first heard; what isn't ready yet is waited for
/// by its sources, never by a frame.
/// </summary>
public sealed class SoundClip : Asset
{
    internal readonly int length;
    internal readonly int rate;

    readonly Lock sync = new();
    readonly Action<SoundSamples> decode;
    readonly WeakReference<SoundSamples> decoded = new(null!);

    /// <summary>Short clips stay decoded; music may go once no source plays it.</summary>
    readonly bool isKept;

    SoundSamples? kept;
    Task decoding = Task.CompletedTask;

    public SoundClip(string folder, SoundRecord record)
    {
        Name = record.path;
        length = record.samples;
        rate = record.sampleRate;
        isKept = record.file.EndsWith(".wav", StringComparison.Ordinal);
        decode = samples => SoundFile.Decode(Path.Combine(folder, record.file), samples);
    }

    /// <summary>A clip made in code: pairs of left and right.</summary>
    public SoundClip(short[] stereo, int rate = Mixer.SampleRate)
    {
        length = stereo.Length / 2;
        this.rate = rate;
        isKept = true;
        decode = samples => stereo.AsSpan(0, 2 * length).CopyTo(samples.stereo);
    }

    /// <summary>Seconds.</summary>
    public float Length => (float)length / rate;

    /// <summary>Decodes it now, so that its first sound comes without delay.</summary>
    public void Prepare()
    {
        Samples();
        decoding.Wait();
    }

    internal SoundSamples Samples()
    {
        lock (sync)
        {
            if (decoded.TryGetTarget(out var known))
                return known;

            var samples = new SoundSamples(length, rate);
            decoded.SetTarget(samples);
            kept = isKept ? samples : null;
            decoding = Task.Run(() => Decode(samples));
            return samples;
        }
    }

    void Decode(SoundSamples samples)
    {
        samples.Begin();
        try
        {
            decode(samples);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Sound '{Name}' can't be read, a stand-in is heard", this);
            PlaceholderSound.Fill(samples);
        }
        samples.Finish();
    }
}
