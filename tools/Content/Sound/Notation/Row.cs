namespace Content.Sound.Notation;

/// <summary>
/// What one part plays in a section, in beats. Each bar between '|' is divided evenly among its words;
/// '-' holds the word before and '.' is a rest.
/// </summary>
public sealed class Row<T>
{
    public readonly record struct Entry(double Start, double Length, T Value);

    public List<Entry> Entries { get; } = [];
    public double Length { get; private set; }

    bool held;

    /// <summary>Appends the bars of a line.</summary>
    public void Read(ScoreLine line, int beats, Func<ScoreLine, string, T> read)
    {
        if (line.Word("'|' before the first bar") != "|")
            throw line.Mistake("'|' before the first bar");
        while (!line.IsRead)
            ReadBar(line, beats, read);
    }

    void ReadBar(ScoreLine line, int beats, Func<ScoreLine, string, T> read)
    {
        var words = new List<(string text, T? value)>();
        for (var word = line.Word("a note"); word != "|"; word = line.Word("'|' after the bar"))
            words.Add((word, word is "-" or "." ? default : read(line, word)));
        if (words.Count == 0 || beats * 24 % words.Count != 0)
            throw line.Mistake($"a bar of {beats} beats in even steps before this '|', not {words.Count}");

        var step = (double)beats / words.Count;
        foreach (var (text, value) in words)
        {
            if (text == "-" && held)
                Entries[^1] = Entries[^1] with { Length = Entries[^1].Length + step };
            else if (text == "-" && Entries.Count == 0)
                throw line.Mistake("a bar that begins with a note or '.', as nothing sounds before it that '-' could hold");
            else if (text != "." && text != "-")
                Entries.Add(new Entry(Length, step, value!));
            held = text == "-" ? held : text != ".";
            Length += step;
        }
    }

    /// <summary>The entries from the row's start, again and again until the length is filled.</summary>
    public IEnumerable<Entry> Repeated(double length)
    {
        for (var start = 0.0; start < length; start += Length)
            foreach (var entry in Entries)
                if (start + entry.Start < length)
                    yield return entry with { Start = start + entry.Start };
    }

    /// <summary>What sounds at a beat of the repeated row, with its beginning there.</summary>
    public Entry At(double beat)
    {
        var inRow = beat % Length;
        var found = Entries.FindLast(entry => entry.Start <= inRow + 1e-6);
        return found with { Start = beat - inRow + found.Start };
    }
}
