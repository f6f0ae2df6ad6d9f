namespace Content.Sound.Instruments;

/// <summary>One source of sound in an instrument. Descriptions set its public fields by name.</summary>
public abstract class Layer
{
    public const int Rate = 44100;

    const double MiddlePitch = 440;

    /// <summary>What rings for fewer seconds is heard as a knock.</summary>
    const double ShortestPitch = 0.25;

    /// <summary>Decibels.</summary>
    public double level;

    /// <summary>-1 left to 1 right, added to the part's pan.</summary>
    public double pan;

    /// <summary>Semitones above the written pitch.</summary>
    public double tune;

    /// <summary>The pitch of every tone, whatever is written; 0 follows the score.</summary>
    public double hertz;

    /// <summary>The envelope's attack and release times, in seconds.</summary>
    public double attack = 0.001;
    public double release = 0.1;

    /// <summary>Seconds to fall by 60 dB while held; 0 sustains.</summary>
    public double decay;

    public virtual bool IsPitched => hertz == 0 && Ringing(MiddlePitch) > ShortestPitch;

    /// <summary>Renders a tone into the buffer and returns the number of samples written.</summary>
    public int Play(Tone tone, Span<float> samples)
    {
        var offKey = 0.015 * new Noise(tone.Seed).Next();
        var pitch = (hertz > 0 ? hertz : tone.Hertz) * Math.Pow(2, (tune + offKey) / 12);
        var seconds = Math.Min(tone.Length + release, Ringing(pitch));
        samples = samples[..Math.Min(samples.Length, (int)(seconds * Rate))];
        samples.Clear();
        Fill(samples, tone with { Hertz = pitch });
        ApplyEnvelope(samples, tone.Length);
        return samples.Length;
    }

    /// <summary>Seconds after which a tone is silent even while held.</summary>
    protected virtual double Ringing(double pitch) => decay > 0 ? attack + decay * 1.2 : double.PositiveInfinity;

    protected abstract void Fill(Span<float> samples, Tone tone);

    void ApplyEnvelope(Span<float> samples, double held)
    {
        var fall = decay > 0 ? Math.Pow(10, -3 / (decay * Rate)) : 1;
        var strength = Level.Gain(level);
        var rise = attack * Rate;
        var releaseStart = held * Rate;
        var fade = release * Rate;
        for (var i = 0; i < samples.Length; i++)
        {
            var envelope = i < rise ? Smooth(i / rise) : 1;
            if (i > releaseStart)
                envelope *= Smooth(1 - (i - releaseStart) / fade);
            samples[i] *= (float)(strength * envelope);
            if (i >= rise)
                strength *= fall;
        }
    }

    static double Smooth(double part) => part <= 0 ? 0 : part * part * (3 - 2 * part);
}
