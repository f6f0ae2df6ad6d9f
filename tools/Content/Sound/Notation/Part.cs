using Content.Sound.Instruments;

namespace Content.Sound.Notation;

/// <summary>One voice of a score: an instrument, its mix and its playing style. Sound files set the public fields by name.</summary>
public sealed class Part(Instrument instrument)
{
    /// <summary>The level in decibels, and the pan from -1 (left) to 1 (right).</summary>
    public double level;
    public double pan;

    /// <summary>The reverb send, in decibels.</summary>
    public double room = -12;

    /// <summary>The pitch from which chord steps are counted, in semitones (c4 is 60).</summary>
    public double low = 48;

    /// <summary>The accent on a bar's first beat over the off-beats, in decibels.</summary>
    public double pulse = 2;

    /// <summary>The random timing variation, and the delay between the tones of a chord, in seconds.</summary>
    public double loose;
    public double strum;

    /// <summary>Seconds that tones are held beyond their written length; negative ones make them short.</summary>
    public double hold;

    /// <summary>1 lets tones ring until the chord changes.</summary>
    public double pedal;

    public Instrument Instrument { get; } = instrument;
    public List<Note> Notes { get; } = [];
}
