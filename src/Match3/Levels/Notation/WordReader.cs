using System.Globalization;
using System.Text.RegularExpressions;
using Engine;

namespace Modules.Match3.Notation;

/// <summary>The words of one line, taken from left to right. A colon, and a comma that is not inside a cell's "x,y", are words too.</summary>
sealed partial class WordReader
{
    const string CommentMark = "//";

    readonly int line;
    readonly List<(string Text, int Column)> words;
    readonly int endColumn;
    int next;

    internal WordReader(string text, int line)
    {
        var comment = text.IndexOf(CommentMark, StringComparison.Ordinal);
        var code = (comment < 0 ? text : text[..comment]).TrimEnd();
        this.line = line;
        words = [.. Word.Matches(code).Select(match => (match.Value, match.Index + 1))];
        endColumn = code.Length + 1;
    }

    [GeneratedRegex(@"\d+,\d+|[,:]|[^\s,:]+")]
    private static partial Regex Word { get; }

    internal bool IsAtEnd => next == words.Count;

    internal bool IsIndented => words is [{ Column: > 1 }, ..];

    /// <summary>The next word, or "" at the end.</summary>
    internal string Next => IsAtEnd ? "" : words[next].Text;

    internal TextPosition Position => new(line, IsAtEnd ? endColumn : words[next].Column);

    /// <summary>The index of the next word. Setting it reads the line again from there.</summary>
    internal int Index
    {
        get => next;
        set => next = value;
    }

    internal string Take(string expected) => IsAtEnd ? throw Error(expected) : words[next++].Text;

    internal bool TryTake(string word)
    {
        if (Next != word)
            return false;

        next++;
        return true;
    }

    internal T? TryTake<T>(IReadOnlyDictionary<string, T> meanings) where T : struct
    {
        if (!meanings.TryGetValue(Next, out var meaning))
            return null;

        next++;
        return meaning;
    }

    internal T Take<T>(IReadOnlyDictionary<string, T> meanings) where T : struct =>
        TryTake(meanings) ?? throw Error($"one of {string.Join(", ", meanings.Keys)}");

    internal void Expect(string word)
    {
        if (!TryTake(word))
            throw Error($"'{word}'");
    }

    internal void ExpectEnd()
    {
        if (!IsAtEnd)
            throw Error("the end of the line");
    }

    internal ushort TakeNumber() =>
        ushort.TryParse(Next, NumberStyles.None, null, out var number) ? Accept(number) : throw Error("a whole number");

    /// <summary>Reads the number after a word, if that word comes next.</summary>
    internal ushort? TryTakeNumberAfter(string word) => TryTake(word) ? TakeNumber() : null;

    internal float TakeWeight() =>
        float.TryParse(Next, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var weight) && float.IsFinite(weight)
            ? Accept(weight)
            : throw Error("a weight, such as 3 or 0.25");

    internal Vector2Int TakeCell() => TakePair(",", "a cell as X,Y");

    /// <summary>Reads two integers in one word: "2x3", "1..4".</summary>
    internal Vector2Int TakePair(string separator, string expected) =>
        Next.Split(separator) is [var first, var second] && ushort.TryParse(first, out var x) && ushort.TryParse(second, out var y)
            ? Accept(new Vector2Int(x, y))
            : throw Error(expected);

    internal NotationException Error(string expected) => new(Position, IsAtEnd ? $"expected {expected}" : $"expected {expected} instead of '{Next}'");

    T Accept<T>(T value)
    {
        next++;
        return value;
    }
}
