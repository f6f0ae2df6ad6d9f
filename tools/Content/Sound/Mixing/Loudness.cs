using Content.Sound.Instruments;

namespace Content.Sound.Mixing;

/// <summary>Measures perceived loudness in LUFS: the mean power after the K-weighting filters.</summary>
public static class Loudness
{
    /// <summary>The length of a gating block; the next one begins a quarter of it later.</summary>
    const int Block = Recording.Rate * 2 / 5;

    /// <summary>Blocks below this loudness count as silence.</summary>
    const double SilenceGate = -70;

    /// <summary>Blocks that are softer than the mean of the others by this many LU don't count either.</summary>
    const double RelativeGate = -10;

    /// <summary>The loudness of the whole, without its pauses. What is shorter than a block is measured as one that ends in silence.</summary>
    public static double Integrated(Recording recording)
    {
        var left = Weigh(recording.Left);
        var right = Weigh(recording.Right);
        var blocks = new List<double>();
        for (var start = 0; start == 0 || start + Block <= recording.Length; start += Block / 4)
        {
            var power = 0.0;
            for (var i = start; i < Math.Min(start + Block, recording.Length); i++)
                power += left[i] * left[i] + right[i] * right[i];
            blocks.Add(power / Block);
        }

        var sounding = blocks.FindAll(power => Units(power) > SilenceGate);
        if (sounding.Count == 0)
            return double.NegativeInfinity;
        var gate = Units(sounding.Average()) + RelativeGate;
        return Units(sounding.Where(power => Units(power) > gate).Average());
    }

    /// <summary>The loudness of the loudest window of that many seconds.</summary>
    public static double Loudest(Recording recording, double seconds)
    {
        var window = (int)(seconds * Recording.Rate);
        var left = Weigh(recording.Left);
        var right = Weigh(recording.Right);
        var power = 0.0;
        var loudest = 0.0;
        for (var i = 0; i < recording.Length; i++)
        {
            power += left[i] * left[i] + right[i] * right[i];
            if (i >= window)
                power -= left[i - window] * left[i - window] + right[i - window] * right[i - window];
            loudest = Math.Max(loudest, power / window);
        }
        return Units(loudest);
    }

    static double Units(double power) => Level.Decibels(Math.Sqrt(power)) - 0.691;

    static double[] Weigh(float[] channel)
    {
        var samples = Array.ConvertAll(channel, sample => (double)sample);
        Shelf(samples);
        HighPass(samples);
        return samples;
    }

    /// <summary>4 dB more above 1.7 kHz.</summary>
    static void Shelf(double[] samples)
    {
        var k = Math.Tan(Math.PI * 1681.97 / Recording.Rate);
        const double Q = 0.70718;
        var high = Level.Gain(4);
        var middle = Math.Pow(high, 0.4997);
        var a0 = 1 + k / Q + k * k;
        Filter(samples, (high + middle * k / Q + k * k) / a0, 2 * (k * k - high) / a0, (high - middle * k / Q + k * k) / a0,
            2 * (k * k - 1) / a0, (1 - k / Q + k * k) / a0);
    }

    static void HighPass(double[] samples)
    {
        var k = Math.Tan(Math.PI * 38.135 / Recording.Rate);
        const double Q = 0.50033;
        var a0 = 1 + k / Q + k * k;
        Filter(samples, 1, -2, 1, 2 * (k * k - 1) / a0, (1 - k / Q + k * k) / a0);
    }

    static void Filter(double[] samples, double b0, double b1, double b2, double a1, double a2)
    {
        double x1 = 0, x2 = 0, y1 = 0, y2 = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var x = samples[i];
            var y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
            x2 = x1;
            x1 = x;
            y2 = y1;
            y1 = y;
            samples[i] = y;
        }
    }
}
