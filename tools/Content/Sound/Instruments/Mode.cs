namespace Content.Sound.Instruments;

/// <summary>One of the tones in which a struck body rings: its pitch as a multiple, decibels, and seconds to fall by 60 dB.</summary>
public readonly record struct Mode(double Ratio, double Level, double Decay);
