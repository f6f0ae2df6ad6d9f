namespace Content.Sound.Instruments;

/// <summary>One sine wave that bends another: electric pianos, bells, chimes.</summary>
public sealed class BellLayer : Layer
{
    /// <summary>Pitch of the bending wave as a multiple.</summary>
    public double ratio = 1;

    /// <summary>How far it bends at first, and seconds to fall to a thousandth.</summary>
    public double depth = 1;
    public double fade = 1;

    protected override void Fill(Span<float> samples, Tone tone)
    {
        var turn = Math.Tau * tone.Hertz / Rate;
        var bend = depth * Level.Gain(Math.Min(tone.Level, 0) / 2);
        var fall = Math.Pow(10, -3 / (fade * Rate));
        for (var i = 0; i < samples.Length; i++)
        {
            samples[i] = (float)Math.Sin(turn * i + bend * Math.Sin(turn * ratio * i));
            bend *= fall;
        }
    }
}
