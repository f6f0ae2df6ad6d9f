namespace Content.Sound.Instruments;

/// <summary>A steady tone of a few harmonics: pads, flutes, soft basses.</summary>
public sealed class WaveLayer : Layer
{
    const int Steps = 2048;

    /// <summary>How many harmonics, and how many decibels they lose an octave.</summary>
    public double partials = 8;
    public double slope = 12;

    /// <summary>Decibels taken off the even harmonics: a hollow, clarinet-like tone.</summary>
    public double hollow;

    /// <summary>The pitch's way over the tone, as multiples of it.</summary>
    public Sweep bend = new(1, 1);

    /// <summary>Seconds that the bend takes; 0 for the whole tone.</summary>
    public double bending;

    /// <summary>Cents to either side, times a second, and seconds until it has grown.</summary>
    public double vibrato;
    public double speed = 5;
    public double growth = 0.5;

    protected override void Fill(Span<float> samples, Tone tone)
    {
        var wave = Wave(tone.Hertz * Math.Max(bend.From, bend.To));
        var phase = Noise.Start(tone.Seed) * Steps;
        var way = bending > 0 ? bending * Rate : samples.Length;
        for (var i = 0; i < samples.Length; i++)
        {
            var cell = (int)phase;
            var between = phase - cell;
            samples[i] = (float)(wave[cell] + between * (wave[cell + 1] - wave[cell]));

            var cents = vibrato * Math.Min(1, i / (growth * Rate)) * Math.Sin(Math.Tau * speed * i / Rate);
            phase += tone.Hertz * bend.At(i / way) * (1 + cents * 0.000578) * Steps / Rate;
            while (phase >= Steps)
                phase -= Steps;
        }
    }

    double[] Wave(double highest)
    {
        var wave = new double[Steps + 1];
        for (var partial = 1; partial <= partials && partial * highest < Rate * 0.45; partial++)
        {
            var gain = Level.Gain(-slope * Math.Log2(partial) - (partial % 2 == 0 ? hollow : 0));
            for (var i = 0; i <= Steps; i++)
                wave[i] += gain * Math.Sin(Math.Tau * partial * i / Steps);
        }
        return wave;
    }
}
