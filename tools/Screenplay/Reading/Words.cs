using System.Globalization;
using System.Numerics;
using Engine;

namespace Screenplay;

/// <summary>The words of one clause, such as "move 200 0 in 2", consumed from the front.</summary>
sealed class Words(string text)
{
    readonly Queue<string> words = new(text.Split(' ', StringSplitOptions.RemoveEmptyEntries));

    internal bool IsEmpty => words.Count == 0;

    internal string Next => words.TryPeek(out var word) ? word : "";

    internal bool HasNumber => float.TryParse(Next, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number);

    /// <summary>Reads each of the clauses between the commas of a text; words that are left over are a mistake.</summary>
    internal static void ForEachClause(string text, Action<Words> read)
    {
        foreach (var clause in text.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var words = new Words(clause);
            read(words);
            words.End();
        }
    }

    /// <summary>Takes the next word if it is this one.</summary>
    internal bool Accept(string word) => Next == word && words.TryDequeue(out _);

    /// <summary>Consumes the next word if it matches one of the names, ignoring case, and returns that name.</summary>
    internal string? AcceptOneOf(IEnumerable<string> names)
    {
        var name = names.FirstOrDefault(name => name.Equals(Next, StringComparison.OrdinalIgnoreCase));
        if (name is not null)
            words.Dequeue();
        return name;
    }

    internal T? Accept<T>() where T : struct, Enum => AcceptOneOf(Enum.GetNames<T>()) is { } name ? Enum.Parse<T>(name) : null;

    internal string Take(string what) => words.TryDequeue(out var word) ? word : throw Expected(what);

    internal string TakeOneOf(string kind, IEnumerable<string> names) =>
        AcceptOneOf(names) ?? throw ScreenplayException.Unknown(kind, Take($"a {kind}"), names);

    internal T Take<T>(string kind) where T : struct, Enum => Enum.Parse<T>(TakeOneOf(kind, Enum.GetNames<T>()));

    internal float TakeNumber() => HasNumber ? float.Parse(words.Dequeue(), CultureInfo.InvariantCulture) : throw Expected("a number");

    /// <summary>A time, a price or a size: never below 0.</summary>
    internal float TakeAmount() => Next.StartsWith('-') ? throw Expected("a number from 0") : TakeNumber();

    internal int TakeCount() => Next.All(char.IsAsciiDigit) ? (int)TakeNumber() : throw Expected("a whole number from 0");

    internal Vector2 TakePoint() => new(TakeNumber(), TakeNumber());

    internal Color32 TakeColor() => Color.TryParseHtml(Next, out var color) && Accept(Next) ? color : throw Expected("a colour such as #ffd9a0");

    internal string TakeRest()
    {
        var rest = string.Join(' ', words);
        words.Clear();
        return rest;
    }

    internal void End()
    {
        if (!IsEmpty)
            throw new ScreenplayException($"'{TakeRest()}' means nothing here");
    }

    internal ScreenplayException Expected(string what) => new($"expected {what} " + (IsEmpty ? $"after '{text.Trim()}'" : $"instead of '{Next}'"));
}
