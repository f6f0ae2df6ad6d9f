namespace Content.Sound.Instruments;

/// <summary>A struck body of wood, glass or metal that rings in a few modes.</summary>
public sealed class StruckLayer : Layer
{
    public Mode[] modes = [new(1, 0, 1)];

    /// <summary>How much shorter high tones ring: 0 not at all, 1 half as long an octave up. Decays are those of a4.</summary>
    public double shorten = 0.6;

    /// <summary>Velocity sensitivity: the fraction of a soft tone's attenuation that the higher modes lose in addition.</summary>
    public double touch = 0.5;

    protected override double Ringing(double pitch) =>
        Math.Min(base.Ringing(pitch), 1.25 * modes.Max(mode => mode.Decay) * Shortening(pitch));

    protected override void Fill(Span<float> samples, Tone tone)
    {
        var random = new Noise(tone.Seed);
        foreach (var mode in modes)
        {
            // Vary the timbre a little, as no two strikes hit the same spot.
            var colour = mode.Ratio > 1 ? touch * Math.Min(tone.Level, 0) + 2 * random.Next() : 0;
            Ring.Add(samples, tone.Hertz * mode.Ratio, mode.Level + colour, mode.Decay * Shortening(tone.Hertz));
        }
    }

    double Shortening(double pitch) => Math.Pow(440 / pitch, shorten);
}
