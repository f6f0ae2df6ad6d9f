namespace Content.Sound.Instruments;

/// <summary>Converts between decibels and linear gain.</summary>
public static class Level
{
    public static double Gain(double decibels) => Math.Pow(10, decibels / 20);

    public static double Decibels(double gain) => 20 * Math.Log10(Math.Max(gain, 1e-9));
}
