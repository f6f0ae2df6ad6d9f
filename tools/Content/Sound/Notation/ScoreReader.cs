/*
 * Builds a Score in one pass over a queue of lines. The static Read takes a line, the private Read
 * picks a handler by its first word, and handlers of instruments and sections also take the
 * indented lines below it from the same queue. Names are looked up as they are met, so
 * instruments, parts and sections must stand above their use, and a clock line affects only what
 * is read or played after it. Notes reach the parts through 'play', timed in beats by the clock,
 * or through 'at', timed in seconds.
 */
using Content.Sound.Instruments;

namespace Content.Sound.Notation;

/// <summary>
/// Parses a sound file: one statement per line, with indented lines for the content of an instrument or a section. Instruments that it
/// doesn't define come from the folder "instruments" beside it.
/// </summary>
public sealed class ScoreReader
{
    const string Statements = "path, loudness, length, loop, clock, room, instrument, part, section, play or at";

    readonly string file;
    readonly Score score;
    readonly Queue<ScoreLine> lines;
    readonly Clock clock = new();
    /// <summary>
    /// Holds those defined in the sound file and, once used, those loaded from the folder.
    /// </summary>
    readonly Dictionary<string, Instrument> instruments = [];
    readonly Dictionary<string, Section> sections = [];
    /// <summary>
    /// The beat at which the next played section starts, carried from one 'play' line to the next.
    /// </summary>
    double beatsPlayed;

    ScoreReader(string file)
    {
        this.file = file;
        score = new Score(Path.GetFileNameWithoutExtension(file));
        // Comes after the score is created, because Lines adds the text to it.
        lines = Lines(file);
    }

    public static Score Read(string file)
    {
        var reader = new ScoreReader(file);
        var score = reader.score;
        while (reader.lines.TryDequeue(out var line))
        {
            reader.Read(line);
            line.End();
            // Checked inside the loop so that the error can point at the last statement; a
            // 'length' line satisfies it as well as 'play'.
            if (score.IsMusic && score.Length == 0 && reader.lines.Count == 0)
                throw line.Mistake("a line 'play' with the sections that the loop is made of, before the end");
        }
        if (score.Paths.Count == 0)
            score.Paths.Add("Sounds/" + score.Name);
        return score;
    }

    void Read(ScoreLine line)
    {
        switch (line.Word(Statements))
        {
            case "path": score.Paths.Add(line.Word("the path by which the game loads it")); break;
            case "loudness": score.Loudness = line.Number("a loudness such as -20"); break;
            case "length": score.Length = line.Number("seconds"); break;
            case "loop": score.IsMusic = true; break;
            case "clock": ReadClock(line); break;
            case "room": Fields.Read(line, score.Room); break;
            case "instrument": ReadInstrument(line); break;
            case "part": ReadPart(line); break;
            case "section": ReadSection(line); break;
            case "play": Play(line); break;
            case "at": ReadCue(line); break;
            default: throw line.Mistake(Statements);
        }
    }

    void ReadClock(ScoreLine line)
    {
        Fields.Read(line, clock);
        // Bars are read with the beats cast to int, so a fraction would be lost there.
        if (clock.tempo <= 0 || clock.beats < 1 || clock.beats % 1 != 0)
            throw line.Mistake("a tempo above 0 and whole beats");
    }

    void ReadInstrument(ScoreLine line)
    {
        var name = line.Word("the instrument's name");
        instruments[name] = new Instrument(name, ReadLayers(lines, wholeFile: false));
    }

    void ReadPart(ScoreLine line)
    {
        var name = line.Word("the part's name");
        score.Parts[name] = Fields.Read(line, new Part(FindInstrument(line, line.Word("an instrument"))));
    }

    void ReadSection(ScoreLine line)
    {
        var name = line.Word("the section's name");
        var section = new Section();
        // The new section is stored only afterwards, so "a like a" varies the earlier section of
        // that name.
        if (!line.IsRead && line.Word("'like'") is var word)
            section = word == "like" ? FindSection(line).Variation() : throw line.Mistake("'like' and another section, or nothing");
        sections[name] = section;
        score.IsPitched = true;

        // The first line for a part or the chords starts a new row, and further ones append to it.
        // A variation shares its row objects with its model, so appending at once would lengthen
        // the model's row too.
        var begun = new HashSet<string>();
        while (lines.TryPeek(out var row) && row.IsIndented)
        {
            lines.Dequeue();
            var part = row.Word("a part or 'chords'");
            if (part == "chords")
                section.AddChords(row, (int)clock.beats, append: !begun.Add(part));
            else if (part == "level")
                section.Level = row.Number("decibels");
            else if (part == "slow")
                section.Slowing = ReadSlowing(row);
            else if (score.Parts.TryGetValue(part, out var player))
                section.AddRow(player, row, (int)clock.beats, append: !begun.Add(part));
            else
                throw row.Mistake("'chords', 'level', 'slow' or one of the parts " + string.Join(", ", score.Parts.Keys));
        }
    }

    (double pace, double beats) ReadSlowing(ScoreLine line)
    {
        const string Pace = "a part of the tempo such as 0.85";
        var pace = line.Number(Pace);
        // The pace must lie strictly between 0 and 1, since the clock divides by 1 minus the pace
        // and takes a logarithm that is infinite at 0. Bars become beats: "slow 0.85 2" with 4
        // beats per bar gives (0.85, 8).
        return pace is > 0 and < 1 ? (pace, line.Number("the count of last bars that slow down") * clock.beats) : throw line.Mistake(Pace);
    }

    void Play(ScoreLine line)
    {
        do
        {
            // Sections follow each other without a gap: after one of 16 beats and one of 8, the
            // next starts at beat 24.
            var section = FindSection(line);
            section.Play(beatsPlayed, clock);
            beatsPlayed += section.Length;
        }
        while (!line.IsRead);
        // Replaces the value of an earlier 'length' line, and includes the time added by slowings.
        score.Length = clock.Seconds(beatsPlayed);
    }

    void ReadCue(ScoreLine line)
    {
        const string Second = "the second at which it sounds";
        var start = line.Number(Second);
        if (start < 0)
            throw line.Mistake(Second);
        var name = line.Word("a part or an instrument");
        // A part's name wins over an instrument's. An instrument used directly gets a part with
        // default settings under its own name, which later cues share.
        if (!score.Parts.TryGetValue(name, out var part))
            score.Parts[name] = part = new Part(FindInstrument(line, name));

        var pitch = 60;
        if (line.PitchFollows)
        {
            Pitch.TryRead(line.Word("a pitch"), out pitch);
            // Only a written pitch on a pitched instrument counts; the default of 60 leaves the
            // score unpitched.
            score.IsPitched |= part.Instrument.IsPitched;
        }
        var cue = Fields.Read(line, new Cue());
        part.Notes.Add(new Note(start, cue.length, pitch, cue.level));
    }

    Section FindSection(ScoreLine line) => sections.TryGetValue(line.Word("a section"), out var section)
        ? section
        : throw line.Mistake("one of the sections " + string.Join(", ", sections.Keys));

    Instrument FindInstrument(ScoreLine line, string name)
    {
        // The file's own definitions come first. A loaded instrument is kept, so its text is read
        // and added to the score's texts just once.
        if (instruments.TryGetValue(name, out var known))
            return known;
        var path = Path.Combine(Path.GetDirectoryName(file)!, "instruments", name + ".instrument");
        if (!File.Exists(path))
            throw line.Mistake($"an instrument described above or in instruments/{name}.instrument");
        return instruments[name] = new Instrument(name, ReadLayers(Lines(path), wholeFile: true));
    }

    static List<Layer> ReadLayers(Queue<ScoreLine> lines, bool wholeFile)
    {
        const string Expected = "struck, string, wave or noise";
        var layers = new List<Layer>();
        // Within a sound file, the first line that isn't indented stays in the queue for the main
        // loop; an instrument file is read to its end.
        while (lines.TryPeek(out var line) && (wholeFile || line.IsIndented))
        {
            lines.Dequeue();
            // Fields are found by the object's runtime type, so each kind of layer accepts its own
            // settings.
            layers.Add(Fields.Read<Layer>(line, line.Word(Expected) switch
            {
                "struck" => new StruckLayer(),
                "string" => new StringLayer(),
                "wave" => new WaveLayer(),
                "noise" => new NoiseLayer(),
                _ => throw line.Mistake(Expected),
            }));
        }
        return layers;
    }

    Queue<ScoreLine> Lines(string path)
    {
        var text = File.ReadAllText(path);
        score.Texts.Add(text);
        // Lines are numbered before empty ones are dropped, so that errors show the true line
        // number. Lines with only a comment go too and don't end an indented block, and IsIndented
        // can rely on a first character.
        return new Queue<ScoreLine>(text.Split('\n')
            .Select((line, index) => new ScoreLine(path, index + 1, line.TrimEnd('\r')))
            .Where(line => !line.IsEmpty));
    }
}
