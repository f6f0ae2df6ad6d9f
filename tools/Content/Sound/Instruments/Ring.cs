namespace Content.Sound.Instruments;

/// <summary>A decaying sine wave, the building block of struck and plucked sounds.</summary>
public static class Ring
{
    const double Silence = -75;

    /// <summary>Adds it to the samples. The seconds are those to fall by 60 dB.</summary>
    public static void Add(Span<float> samples, double hertz, double decibels, double seconds)
    {
        if (hertz >= Layer.Rate * 0.45 || decibels <= Silence)
            return;
        var count = Math.Min(samples.Length, (int)(seconds * Layer.Rate * (decibels - Silence) / 60));
        var angle = Math.Tau * hertz / Layer.Rate;
        var fall = Math.Pow(10, -3 / (seconds * Layer.Rate));

        // A two-pole recurrence, which is far cheaper than a sine per sample.
        var turn = 2 * fall * Math.Cos(angle);
        var loss = fall * fall;
        var before = 0.0;
        var now = Level.Gain(decibels) * fall * Math.Sin(angle);
        for (var i = 1; i < count; i++)
        {
            samples[i] += (float)now;
            (before, now) = (now, turn * now - loss * before);
        }
    }
}
