namespace Content.Sound.Instruments;

/// <summary>A resonant mode of a struck body: its frequency ratio, its level in decibels, and the seconds to fall by 60 dB.</summary>
public readonly record struct Mode(double Ratio, double Level, double Decay);
