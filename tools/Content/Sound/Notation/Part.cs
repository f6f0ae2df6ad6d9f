using Content.Sound.Instruments;

namespace Content.Sound.Notation;

/// <summary>One player: an instrument, its place in the room, and how it is played. Descriptions set the public fields by name.</summary>
public sealed class Part(Instrument instrument)
{
    /// <summary>Decibels, and -1 left to 1 right.</summary>
    public double level;
    public double pan;

    /// <summary>Decibels sent into the room.</summary>
    public double room = -12;

    /// <summary>The pitch from which chord steps are counted, in semitones (c4 is 60).</summary>
    public double low = 48;

    /// <summary>Decibels by which the first beat of a bar stands out from what falls between the beats.</summary>
    public double pulse = 2;

    /// <summary>Seconds by which tones wander about their place, and between the tones of a chord.</summary>
    public double loose;
    public double strum;

    /// <summary>Seconds that tones are held beyond their written length; negative ones make them short.</summary>
    public double hold;

    /// <summary>1 lets tones ring until the chord changes.</summary>
    public double pedal;

    public Instrument Instrument { get; } = instrument;
    public List<Note> Notes { get; } = [];
}
