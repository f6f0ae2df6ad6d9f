namespace Content.Sound.Instruments;

/// <summary>Coloured noise: breath, cloth, brushes, the knock of a mallet.</summary>
public sealed class NoiseLayer : Layer
{
    /// <summary>The band-pass centre in hertz, and its Q (0.5 wide to 20 whistling).</summary>
    public Sweep band = new(1000, 1000);
    public double narrow = 0.7;

    /// <summary>How much it crackles (0 to 1) and how many times a second: cloth, paper, sparks.</summary>
    public double crackle;
    public double grains = 60;

    public override bool IsPitched => false;

    protected override void Fill(Span<float> samples, Tone tone)
    {
        var noise = new Noise(tone.Seed);
        var low = 0.0;
        var middle = 0.0;
        var grain = 1.0;
        var wanted = 1.0;
        for (var i = 0; i < samples.Length; i++)
        {
            if (crackle > 0 && noise.Next() * 0.5 + 0.5 < grains / Rate)
                wanted = 1 - crackle * (noise.Next() * 0.5 + 0.5);
            grain += (wanted - grain) * 0.01;

            // A state-variable filter, whose band keeps its strength however narrow it is.
            var tuned = Math.Tan(Math.PI * Math.Min(band.At((double)i / samples.Length), 18000) / Rate);
            var high = tuned * (noise.Next() - low - (tuned + 1 / narrow) * middle) / (1 + tuned / narrow + tuned * tuned);
            var heard = middle + high;
            middle = heard + high;
            low += 2 * tuned * heard;
            samples[i] = (float)(heard * grain / Math.Sqrt(narrow));
        }
    }
}
