namespace Content.Sound.Notation;

/// <summary>
/// The tones struck at once, as written: pitches "d5", steps of the chord "5" (1 its bass, 8 the octave, 10 the third above),
/// "*" for the whole chord in close position and "*2" for its second tone from below, "x" for a drum; joined by '+'.
/// A '!' behind them is louder, a ',' softer.
/// </summary>
public sealed record Strike(List<Strike.Part> Parts, double Level)
{
    const int Unpitched = 60;

    public enum Kind { Pitch, Step, Chord, ChordTone }

    public readonly record struct Part(Kind Kind, int Number);

    public bool NeedsChord => Parts.Exists(part => part.Kind != Kind.Pitch);

    public static Strike? Read(string text)
    {
        var level = text[^1] switch { '!' => 3, ',' => -4, _ => 0 };
        var parts = new List<Part>();
        foreach (var tone in (level == 0 ? text : text[..^1]).Split('+'))
        {
            if (Pitch.TryRead(tone, out var pitch))
                parts.Add(new Part(Kind.Pitch, pitch));
            else if (tone == "x")
                parts.Add(new Part(Kind.Pitch, Unpitched));
            else if (tone == "*")
                parts.Add(new Part(Kind.Chord, 0));
            else if (tone.StartsWith('*') && int.TryParse(tone[1..], out var number) && number > 0)
                parts.Add(new Part(Kind.ChordTone, number));
            else if (int.TryParse(tone, out var step) && step is > 0 and < 30)
                parts.Add(new Part(Kind.Step, step));
            else
                return null;
        }
        return new Strike(parts, level);
    }

    public IEnumerable<int> Pitches(Chord? chord, int lowest) => Parts.SelectMany<Part, int>(part => part.Kind switch
    {
        Kind.Pitch => [part.Number],
        Kind.Step => [chord!.Step(part.Number, lowest)],
        Kind.Chord => chord!.Close(lowest),
        _ => [CloseTone(chord!.Close(lowest), part.Number - 1)],
    });

    static int CloseTone(int[] tones, int index) => tones[index % tones.Length] + 12 * (index / tones.Length);
}
