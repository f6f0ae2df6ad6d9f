/*
 * Tokenize walks the tag matches from left to right, emitting the words before each match, then
 * the tag, and at the end the words after the last match, so the tokens keep the order of the
 * text. Nothing checks that start and end tags pair up, so a reader of the tokens must cope with
 * unbalanced ones.
 */
using System.Text.RegularExpressions;
using Modules.Logging;

namespace Modules.TextRendering;

/// <summary>Splits a text into runs of words and the tags b, i and color. Other tags are dropped with a warning.</summary>
public static class TextTagParser
{
    /// <summary>
    /// The lazy match ends at the nearest "&gt;". The dot does not match a line feed, so a "&lt;"
    /// with no "&gt;" on its line stays plain words.
    /// </summary>
    static readonly Regex tagPattern = new("<.*?>");

    public static List<TextTagToken> Tokenize(string storyText)
    {
        var tokens = new List<TextTagToken>();
        var position = 0;
        foreach (Match tag in tagPattern.Matches(storyText))
        {
            AddWordsToken(tokens, storyText[position..tag.Index]);
            AddTagToken(tokens, tag.Value);
            position = tag.Index + tag.Length;
        }

        AddWordsToken(tokens, storyText[position..]);
        return tokens;
    }

    static void AddWordsToken(List<TextTagToken> tokenList, string words)
    {
        if (words != "")
            tokenList.Add(new TextTagToken(TokenType.Words, [words]));
    }

    static void AddTagToken(List<TextTagToken> tokenList, string tagText)
    {
        var inner = tagText[1..^1];
        if (inner == "")
            return;

        if (TypeOf(inner) is not TokenType.Invalid and var type)
            tokenList.Add(new TextTagToken(type, ExtractParameters(inner)));
        else
            CustomDebug.LogWarning("Invalid text tag " + inner);
    }

    static TokenType TypeOf(string inner) => inner switch
    {
        "b" => TokenType.BoldStart,
        "/b" => TokenType.BoldEnd,
        "i" => TokenType.ItalicStart,
        "/i" => TokenType.ItalicEnd,
        "/color" => TokenType.ColorEnd,
        _ when inner.StartsWith("color=", StringComparison.Ordinal) => TokenType.ColorStart,
        _ => TokenType.Invalid,
    };

    /// <summary>
    /// The limit of 2 leaves any later "=" in the parameters. "color=1, 2" gives "1" and "2"; a tag
    /// without "=" gives an empty list.
    /// </summary>
    static List<string> ExtractParameters(string input) =>
        input.Split('=', 2) is [_, var parameters] ? [.. parameters.Split(',', StringSplitOptions.TrimEntries)] : [];
}
