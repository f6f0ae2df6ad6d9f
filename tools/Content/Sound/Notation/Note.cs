namespace Content.Sound.Notation;

/// <summary>One tone of a part: seconds from the start, seconds held, semitones and decibels.</summary>
public readonly record struct Note(double Start, double Length, double Pitch, double Level);
