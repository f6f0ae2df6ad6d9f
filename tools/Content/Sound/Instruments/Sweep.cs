namespace Content.Sound.Instruments;

/// <summary>A positive value that moves by even ratios from one number to another.</summary>
public readonly record struct Sweep(double From, double To)
{
    public double At(double part) => From == To ? From : From * Math.Pow(To / From, Math.Min(part, 1));
}
