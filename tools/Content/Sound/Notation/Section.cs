using Content.Sound.Instruments;

namespace Content.Sound.Notation;

/// <summary>Some bars of music: the chords and what each part plays over them. Shorter rows are repeated.</summary>
public sealed class Section
{
    /// <summary>Decibels for all of its parts.</summary>
    public double Level { get; set; }

    /// <summary>The final ritardando: the fraction of the tempo that it reaches, and its length in beats.</summary>
    public (double pace, double beats) Slowing { get; set; }

    readonly Dictionary<Part, Row<Strike>> rows = [];
    Row<Chord>? chords;

    public double Length => Math.Max(chords?.Length ?? 0, rows.Values.Max(row => (double?)row.Length) ?? 0);

    /// <summary>A copy whose rows can be replaced one by one.</summary>
    public Section Variation()
    {
        var variation = new Section { Level = Level, chords = chords };
        foreach (var (part, row) in rows)
            variation.rows[part] = row;
        return variation;
    }

    public void AddChords(ScoreLine line, int beats, bool append)
    {
        chords = append ? chords! : new Row<Chord>();
        chords.Read(line, beats, (_, word) => Chord.Read(word) ?? throw line.Mistake(Chord.Expected));
    }

    public void AddRow(Part part, ScoreLine line, int beats, bool append)
    {
        const string Expected = "a note such as f#4, a chord step such as 5, '*' for the chord, '-' or '.'";
        var row = append ? rows[part] : rows[part] = new Row<Strike>();
        row.Read(line, beats, (_, word) =>
        {
            var strike = Strike.Read(word) ?? throw line.Mistake(Expected);
            return strike.NeedsChord && chords is null ? throw line.Mistake("a note such as f#4, as no chords stand above") : strike;
        });
    }

    /// <summary>Adds the section's notes to its parts.</summary>
    public void Play(double start, Clock clock)
    {
        if (Slowing.beats > 0)
            clock.Slow(start + Length - Slowing.beats, start + Length, Slowing.pace);
        foreach (var (part, row) in rows)
            foreach (var entry in row.Repeated(Length))
                Play(part, entry, start, clock);
    }

    void Play(Part part, Row<Strike>.Entry entry, double start, Clock clock)
    {
        var chord = chords?.At(entry.Start);
        var end = entry.Start + entry.Length;
        if (part.pedal > 0 && chord is { } ringing)
            end = Math.Max(end, ringing.Start + ringing.Length);
        var from = clock.Seconds(start + entry.Start);
        var length = clock.Seconds(start + end) - from;
        var wander = new Noise(part.Notes.Count * 31 + part.Instrument.Name.Length);
        var strength = Level + entry.Value.Level + part.pulse * clock.Weight(entry.Start) + wander.Next() * 0.7;
        from = Math.Max(0, from + part.loose * wander.Next());

        foreach (var pitch in entry.Value.Pitches(chord?.Value, (int)part.low))
        {
            part.Notes.Add(new Note(from, Math.Max(0.03, length + part.hold), pitch, strength));
            from += part.strum;
        }
    }
}
