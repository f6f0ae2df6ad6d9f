namespace Content.Sound.Instruments;

/// <summary>What an instrument is asked to play.</summary>
/// <param name="Hertz">Its pitch.</param>
/// <param name="Length">Seconds until its release.</param>
/// <param name="Level">Decibels; softer tones are duller too.</param>
/// <param name="Seed">Seeds its noise, so that two equal tones differ.</param>
public readonly record struct Tone(double Hertz, double Length, double Level, int Seed);
