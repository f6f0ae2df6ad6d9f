using System.Globalization;
using System.Text.RegularExpressions;
using Content.Sound.Instruments;

namespace Content.Sound.Notation;

/// <summary>One line of a sound file, read word by word. A '#' on its own starts a comment.</summary>
public sealed partial class ScoreLine(string file, int number, string text)
{
    readonly List<Match> words = [.. Words().Matches(text).TakeWhile(word => word.Value != "#")];
    int next;

    public bool IsEmpty => words.Count == 0;
    public bool IsIndented => char.IsWhiteSpace(text[0]);
    public bool IsRead => next == words.Count;

    public string Word(string expected) => IsRead ? throw Mistake(expected, next) : words[next++].Value;

    /// <summary>Whether the next word begins like a number.</summary>
    public bool NumberFollows => !IsRead && (char.IsAsciiDigit(words[next].Value[0]) || words[next].Value[0] == '-');

    public bool PitchFollows => !IsRead && Pitch.TryRead(words[next].Value, out _);

    public double Number(string expected) =>
        double.TryParse(Word(expected), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : throw Mistake(expected);

    /// <summary>Reads two positive numbers joined by '>', or a single constant one.</summary>
    public Sweep Sweep(string expected)
    {
        var ends = Numbers('>', expected);
        return ends.Length <= 2 && ends.All(end => end > 0) ? new Sweep(ends[0], ends[^1]) : throw Mistake(expected);
    }

    public double[] Numbers(char separator, string expected) => [.. Word(expected).Split(separator).Select(part =>
        double.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : throw Mistake(expected))];

    public void End()
    {
        if (!IsRead)
            throw Mistake("the end of the line", next);
    }

    /// <summary>An error located at the last word read.</summary>
    public ContentException Mistake(string expected) => Mistake(expected, next - 1);

    ContentException Mistake(string expected, int word)
    {
        var found = word < words.Count ? $"'{words[word].Value}'" : "the end of the line";
        var column = word < words.Count ? words[word].Index + 1 : text.TrimEnd().Length + 1;
        return new ContentException(file, number, column, $"expected {expected}, found {found}");
    }

    [GeneratedRegex(@"\S+")]
    private static partial Regex Words();
}
