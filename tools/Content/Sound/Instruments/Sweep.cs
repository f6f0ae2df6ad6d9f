namespace Content.Sound.Instruments;

/// <summary>An exponential sweep between two positive values.</summary>
public readonly record struct Sweep(double From, double To)
{
    public double At(double fraction) => From == To ? From : From * Math.Pow(To / From, Math.Min(fraction, 1));
}
