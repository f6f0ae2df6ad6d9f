namespace Content.Sound.Notation;

/// <summary>
/// What one part plays in a section, in beats. Each bar between '|' is divided evenly among its words;
/// '-' holds the word before, '.' is a rest, and a bar of '%' repeats the bar before it.
/// </summary>
public sealed class Row<T>
{
    public readonly record struct Entry(double Start, double Length, T Value);

    public List<Entry> Entries { get; } = [];
    public double Length { get; private set; }

    bool isHeld;

    /// <summary>Appends the bars of a line.</summary>
    public void Read(ScoreLine line, int beats, Func<ScoreLine, string, T> read)
    {
        if (line.Word("'|' before the first bar") != "|")
            throw line.Mistake("'|' before the first bar");
        do
            ReadBar(line, beats, read);
        while (!line.IsRead);
    }

    void ReadBar(ScoreLine line, int beats, Func<ScoreLine, string, T> read)
    {
        var words = new List<(string text, T? value)>();
        for (var word = line.Word("a note"); word != "|"; word = line.Word("'|' after the bar"))
            words.Add((word, word is "-" or "." or "%" ? default : read(line, word)));
        if (words.Count == 0 || beats * 24 % words.Count != 0)
            throw line.Mistake($"a bar of {beats} beats in even steps before this '|', not {words.Count}");
        if (Length == 0 && words[0].text is "-" or "%")
            throw line.Mistake("a bar that begins with a note or '.' before this '|', since it is the first bar");
        if (words.Count > 1 && words.Exists(word => word.text == "%"))
            throw line.Mistake("a bar before this '|' that holds either notes or '%'");

        if (words is [("%", _)])
            RepeatBar(beats);
        else
            foreach (var (text, value) in words)
                Add(text, value, (double)beats / words.Count);
    }

    void RepeatBar(int beats)
    {
        var bar = Entries.Where(entry => entry.Start > Length - beats - 1e-6).ToList();
        Entries.AddRange(bar.Select(entry => entry with { Start = entry.Start + beats }));
        Length += beats;
    }

    void Add(string text, T? value, double length)
    {
        if (text is not ("-" or "."))
            Entries.Add(new Entry(Length, length, value!));
        else if (text == "-" && isHeld)
            Entries[^1] = Entries[^1] with { Length = Entries[^1].Length + length };
        isHeld = text != "." && (text != "-" || isHeld);
        Length += length;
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
