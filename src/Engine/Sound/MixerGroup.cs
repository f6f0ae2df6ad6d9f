namespace Engine.Sound;

/// <summary>
/// Sounds that share a volume, such as all music. The player's volume, the snapshot's level and ducking are kept apart and
/// multiplied.
/// </summary>
public sealed class MixerGroup : Asset
{
    public const float Silence = -80;

    /// <summary>The cut-off, in hertz, at which the low-pass lets everything through.</summary>
    public const float Open = 20000;

    const float DuckSeconds = 0.08f;
    const float ReturnSeconds = 0.6f;

    readonly MixerGroup? parent;
    readonly Mixer mixer;
    readonly float[] buffer = new float[2 * Mixer.BlockLength];

    Fade level = new(1);
    Fade brightness = new(1);

    MixerGroup? ducker;
    float duckedGain = 1;
    float ducked;

    Compressor? compressor;

    /// <summary>Whether any of its voices is audible.</summary>
    internal bool isSounding;

    bool isFilled;

    /// <summary>The gain at the end of the last block; negative before the first.</summary>
    float lastGain = -1;
    float left, leftAgain, right, rightAgain;

    internal MixerGroup(string name, MixerGroup? parent, Mixer mixer)
    {
        Name = name;
        this.mixer = mixer;
        this.parent = parent;
    }

    /// <summary>The volume in decibels; -80 is silence. Values above 0 are stored but play like 0.</summary>
    public float Volume { get; set; }

    /// <summary>The level set by snapshots, from 0 to 1.</summary>
    public float Level => level.Value;

    /// <summary>Lowers this group by some decibels while another one is audible.</summary>
    public void DuckUnder(MixerGroup other, float decibels)
    {
        ducker = other;
        duckedGain = Gain(-decibels);
    }

    /// <summary>Turns the group down while many of its sounds together exceed a loudness.</summary>
    /// <param name="decibels">The loudness, as mean power.</param>
    /// <param name="ratio">What is left of each decibel above it is one divided by this.</param>
    public void Compress(float decibels, float ratio) => compressor = new Compressor(decibels, ratio);

    /// <summary>Fades to a level, from 0 to 1, and a low-pass cut-off in hertz, over real seconds.</summary>
    public void MoveTo(float newLevel, float lowpass, float seconds, float delay = 0)
    {
        lock (mixer.sync)
        {
            level.MoveTo(newLevel, seconds, delay);
            brightness.MoveTo(MathF.Log(Math.Clamp(lowpass, 20, Open) / 20) / MathF.Log(Open / 20), seconds, delay);
        }
    }

    /// <summary>The current gain, without that of the parent groups.</summary>
    internal float TotalGain => Gain(Math.Min(Volume, 0)) * MathF.Sin(level.Value * MathF.PI / 2) * float.Lerp(1, duckedGain, ducked);

    internal void Advance(float seconds)
    {
        level.Advance(seconds);
        brightness.Advance(seconds);
        ducked = ducker is { isSounding: true }
            ? Math.Min(1, ducked + seconds / DuckSeconds)
            : Math.Max(0, ducked - seconds / ReturnSeconds);
    }

    /// <summary>The buffer that voices and child groups add their samples to.</summary>
    internal Span<float> InputBuffer(int length)
    {
        if (!isFilled)
            Array.Clear(buffer);
        isFilled = true;
        return buffer.AsSpan(0, length);
    }

    /// <summary>Applies gain and low-pass to the buffer, adds it to the parent group's and returns it.</summary>
    internal Span<float> Flush(int length)
    {
        var sound = buffer.AsSpan(0, length);
        var gain = TotalGain * (compressor?.GainFor(isFilled ? sound : []) ?? 1);
        if (!isFilled)
        {
            lastGain = gain;
            sound.Clear();
            return sound;
        }
        if (lastGain < 0)
            lastGain = gain;

        if (brightness.Value < 1)
            ApplyLowPass(sound, 20 * MathF.Pow(Open / 20, brightness.Value));
        var step = (gain - lastGain) / (length / 2);
        for (var i = 0; i < length; i += 2)
        {
            lastGain += step;
            sound[i] *= lastGain;
            sound[i + 1] *= lastGain;
        }
        lastGain = gain;
        isFilled = false;

        if (parent is not null)
            Add(sound, parent.InputBuffer(length));
        return sound;
    }

    void ApplyLowPass(Span<float> sound, float hertz)
    {
        var smoothing = 1 - MathF.Exp(-MathF.Tau * hertz / Mixer.SampleRate);
        for (var i = 0; i < sound.Length; i += 2)
        {
            left += (sound[i] - left) * smoothing;
            leftAgain += (left - leftAgain) * smoothing;
            right += (sound[i + 1] - right) * smoothing;
            rightAgain += (right - rightAgain) * smoothing;
            sound[i] = leftAgain;
            sound[i + 1] = rightAgain;
        }
    }

    static void Add(ReadOnlySpan<float> sound, Span<float> sum)
    {
        for (var i = 0; i < sound.Length; i++)
            sum[i] += sound[i];
    }

    static float Gain(float decibels) => decibels <= Silence ? 0 : MathF.Pow(10, decibels / 20);
}
