namespace Content.Sound.Notation;

/// <summary>A chord by its symbol, such as "Em7" or "D/F#".</summary>
public sealed record Chord(int Root, int Bass, int[] Tones)
{
    /// <summary>Every symbol's semitones above the root, in the order of thirds.</summary>
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["m7"] = [0, 3, 7, 10],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["add9"] = [0, 4, 7, 14],
        ["madd9"] = [0, 3, 7, 14],
        ["9"] = [0, 4, 7, 10, 14],
        ["maj9"] = [0, 4, 7, 11, 14],
        ["m9"] = [0, 3, 7, 10, 14],
        ["dim"] = [0, 3, 6],
        ["m7b5"] = [0, 3, 6, 10],
    };

    public static string Expected => "a chord such as G, Em7 or D/F# (kinds: " + string.Join(" ", kinds.Keys).Trim() + ")";

    public static Chord? Read(string symbol)
    {
        var parts = symbol.Split('/');
        var letters = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        if (parts[0] == "" || parts.Length > 2 || !kinds.TryGetValue(parts[0][letters..], out var tones)
            || !Pitch.TryReadClass(parts[0][..letters].ToLowerInvariant(), out var root))
            return null;
        var bass = root;
        if (parts.Length == 2 && !Pitch.TryReadClass(parts[1].ToLowerInvariant(), out bass))
            return null;
        return new Chord(root, bass, tones);
    }

    /// <summary>A step counted from the root at or above the lowest pitch: 1 the bass, 3 the third, 8 the octave, 10 the third above.</summary>
    public int Step(int step, int lowest)
    {
        if (step == 1)
            return lowest + Above(Bass, lowest);
        var octave = (step - 1) / 7;
        var tone = ((step - 1) % 7) switch
        {
            0 => 0,
            1 => 2,
            2 => Tones[1],
            3 => 5,
            4 => Tones[2],
            5 => 9,
            _ => Tones.Length > 3 ? Tones[3] : 12,
        };
        return lowest + Above(Root, lowest) + 12 * octave + tone;
    }

    /// <summary>
    /// The chord in close position, within one octave above the lowest pitch, for smooth voice leading. With more than three tones, the
    /// root is left to the bass.
    /// </summary>
    public int[] Close(int lowest) =>
        [.. Tones.Skip(Tones.Length > 3 ? 1 : 0).Select(tone => lowest + Above(Root + tone, lowest)).Order()];

    static int Above(int note, int lowest) => ((note - lowest) % 12 + 12) % 12;
}
