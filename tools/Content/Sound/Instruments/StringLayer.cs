namespace Content.Sound.Instruments;

/// <summary>A plucked or struck string: harp, guitar, felted piano.</summary>
public sealed class StringLayer : Layer
{
    const double HighestPartial = 9000;

    /// <summary>Seconds for the lowest partial to fall by 60 dB, at a4, and how much shorter an octave higher (0 to 1).</summary>
    public double ring = 3;
    public double shorten = 0.5;

    /// <summary>How much faster the higher partials die.</summary>
    public double damp = 0.3;

    /// <summary>The roll-off of the partials, in decibels per octave.</summary>
    public double slope = 9;

    /// <summary>The pluck position as a fraction of the string: near the middle sounds round, near the end thin.</summary>
    public double pluck = 0.3;

    /// <summary>Inharmonicity: stretches the partials apart, as in thick strings.</summary>
    public double stiff = 0.0002;

    /// <summary>The detuning in cents between two unison strings; 0 for a single string.</summary>
    public double twin;

    /// <summary>The extra roll-off, in decibels per octave, of a tone that is 10 dB softer.</summary>
    public double touch = 3;

    protected override double Ringing(double pitch) => Math.Min(base.Ringing(pitch), 1.25 * RingOf(pitch));

    protected override void Fill(Span<float> samples, Tone tone)
    {
        var random = new Noise(tone.Seed);
        var fall = slope - touch * Math.Min(tone.Level, 0) / 10;
        var position = pluck * (1 + 0.06 * random.Next());
        for (var partial = 1; partial * tone.Hertz < HighestPartial; partial++)
        {
            var hertz = partial * tone.Hertz * Math.Sqrt(1 + stiff * partial * partial);
            var decibels = Level.Decibels(Math.Abs(Math.Sin(Math.PI * partial * position))) - fall * Math.Log2(partial);
            var seconds = RingOf(tone.Hertz) / (1 + damp * (partial - 1));
            if (twin == 0)
            {
                Ring.Add(samples, hertz, decibels, seconds);
                continue;
            }
            var apart = Math.Pow(2, twin / 2400);
            Ring.Add(samples, hertz * apart, decibels - 5, seconds);
            Ring.Add(samples, hertz / apart, decibels - 7, seconds * 1.3);
        }
    }

    double RingOf(double pitch) => ring * Math.Pow(440 / pitch, shorten);
}
