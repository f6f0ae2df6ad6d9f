namespace Content.Sound.Notation;

/// <summary>Pitches as semitones: c4 is 60, a4 (440 hertz) 69.</summary>
public static class Pitch
{
    const string Letters = "c d ef g a b";

    /// <summary>Reads "f#4" or "bb3".</summary>
    public static bool TryRead(string text, out int pitch)
    {
        pitch = 0;
        if (text.Length < 2 || !char.IsAsciiDigit(text[^1]) || !TryReadClass(text[..^1], out var note))
            return false;
        pitch = 12 * (text[^1] - '0' + 1) + note;
        return true;
    }

    /// <summary>Reads "f#" or "bb", c being 0; "cb" is -1, so that "cb4" lies below c4.</summary>
    public static bool TryReadClass(string text, out int note)
    {
        note = text == "" ? -1 : Letters.IndexOf(text[0]);
        if (note < 0 || text.Length > 2 || text[0] == ' ')
            return false;
        if (text.Length == 2)
            note += text[1] switch { '#' => 1, 'b' => -1, _ => 100 };
        return note < 100 - 1;
    }

    public static double Hertz(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);
}
