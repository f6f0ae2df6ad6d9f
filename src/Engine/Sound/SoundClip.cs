using Engine.Formats;

namespace Engine.Sound;

/// <summary>
/// A sound effect or a piece of music. It is decoded in the background on first use; playback waits for the decoder, but no frame does.
/// </summary>
public sealed class SoundClip : Asset
{
    internal readonly int length;
    internal readonly int rate;

    readonly Lock sync = new();
    readonly Action<SoundSamples> decode;
    readonly WeakReference<SoundSamples> decoded = new(null!);

    /// <summary>Whether it stays decoded, as short clips do. Music can be collected once no source plays it.</summary>
    readonly bool isKept;

    SoundSamples? kept;
    Task decoding = Task.CompletedTask;

    public SoundClip(string folder, SoundRecord record)
    {
        Name = record.path;
        length = record.samples;
        rate = record.sampleRate;
        IsPitched = record.isPitched;
        isKept = record.file.EndsWith(".wav", StringComparison.Ordinal);
        decode = samples => SoundFile.Decode(Path.Combine(folder, record.file), samples);
    }

    /// <summary>Creates a clip from interleaved stereo samples.</summary>
    public SoundClip(short[] stereo, int rate = Mixer.SampleRate)
    {
        length = stereo.Length / 2;
        this.rate = rate;
        isKept = true;
        decode = samples => stereo.AsSpan(0, 2 * length).CopyTo(samples.stereo);
    }

    /// <summary>Whether it must play at its own speed to stay in tune.</summary>
    public bool IsPitched { get; } = true;

    /// <summary>Seconds.</summary>
    public float Length => (float)length / rate;

    /// <summary>Decodes it now, so that its next playback starts without delay.</summary>
    public void Prepare()
    {
        lock (sync)
            kept = Decoded();
        decoding.Wait();
    }

    /// <summary>The samples for a playback, which has to hold them: from here on, those of music can be collected.</summary>
    internal SoundSamples Samples()
    {
        lock (sync)
        {
            var samples = Decoded();
            kept = isKept ? samples : null;
            return samples;
        }
    }

    SoundSamples Decoded()
    {
        if (decoded.TryGetTarget(out var known))
            return known;

        var samples = new SoundSamples(length, rate);
        decoded.SetTarget(samples);
        decoding = Task.Run(() => Decode(samples));
        return samples;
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
            Log.Exception(exception, $"Cannot decode the sound '{Name}'; a placeholder plays instead", this);
            PlaceholderSound.Fill(samples);
        }
        samples.Finish();
    }
}
