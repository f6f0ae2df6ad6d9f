/*
 * Turns tag tokens into the lines, widths and character colours of a TextLabelInfo. Each call of
 * Wrap makes its own wrapper: Read joins the words into one text, then BreakLines lets Scan walk
 * over it and add up the advances. FinishLine closes a line at a newline, on overflow or at the
 * end, and resets the line state for the next.
 */
using Engine;

namespace Modules.TextRendering;

/// <summary>Breaks one label's text into lines. Every line is a stretch of the text without its tags.</summary>
sealed class TextWrapper
{
    readonly TextLabel label;
    readonly TextLabelInfo info = new();
    /// <summary>
    /// Runs in step with the text, one entry per character, so an index fits both; null means that
    /// no tag colours the character.
    /// </summary>
    readonly List<Color?> colors = [];
    readonly int lineLimit;
    string text = "";

    int lineStart;
    int wordStart;
    float width;
    /// <summary>
    /// The width up to the latest breaking space, without that space. It becomes the line's width
    /// if the next word doesn't fit.
    /// </summary>
    float widthOfPlacedWords;

    TextWrapper(TextLabel label)
    {
        this.label = label;
        lineLimit = label.MaxHeight > 0 && label.LineAdvance > 0 ? label.MaxHeight / label.LineAdvance : int.MaxValue;
    }

    bool HasPlacedWord => wordStart > lineStart;

    /// <summary>The line that exceeds the limit is still kept.</summary>
    bool IsFull => info.Strings.Count > lineLimit;

    internal static TextLabelInfo Wrap(TextLabel label, List<TextTagToken> tokens)
    {
        var wrapper = new TextWrapper(label);
        wrapper.Read(tokens);
        wrapper.BreakLines();
        return wrapper.info;
    }

    void Read(List<TextTagToken> tokens)
    {
        var openColors = new Stack<Color?>();
        foreach (var (type, parameters) in tokens)
            switch (type)
            {
                case TokenType.ColorStart:
                    // A colour that can't be parsed is pushed as well, so that its end tag doesn't
                    // pop an outer colour.
                    openColors.Push(Color.TryParseHtml(parameters[0], out var color) ? color : Color.Clear);
                    break;
                case TokenType.ColorEnd:
                    openColors.TryPop(out _);
                    break;
                case TokenType.Words:
                    text += parameters[0];
                    // A stack enumerates from its top, so the innermost open colour wins.
                    colors.AddRange(Enumerable.Repeat(openColors.FirstOrDefault(), parameters[0].Length));
                    break;
            }
    }

    void BreakLines()
    {
        var position = 0;
        while (position < text.Length && !IsFull)
            position = Scan(position);

        if (!IsFull)
        {
            var endsWithBreakingSpace = HasPlacedWord && wordStart == text.Length;
            FinishLine(endsWithBreakingSpace ? text.Length - 1 : text.Length, width, text.Length);
        }
    }

    /// <summary>Consumes one character and returns the position of the next.</summary>
    int Scan(int position)
    {
        if (text[position] == '\n')
            return FinishLine(position, width, position + 1);

        if (IsBreakingSpace(position))
        {
            wordStart = position + 1;
            widthOfPlacedWords = width;
        }

        var advance = label.AdvanceOf(text[position]);
        width += advance;
        if (label.MaxWidth == 0 || MathF.Round(width) <= label.MaxWidth)
            return position + 1;

        // With advances of 10 and a MaxWidth of 40, the d of "ab cd" reaches 50: the line "ab" is
        // 20 wide, and scanning goes back to the c.
        return HasPlacedWord ? FinishLine(wordStart - 1, widthOfPlacedWords, wordStart) : CutWord(position, advance);
    }

    /// <summary>
    /// The second of two spaces counts as part of the next word. With BreakDigits, a space after a
    /// digit doesn't break, which keeps "10 000" together.
    /// </summary>
    bool IsBreakingSpace(int position) =>
        text[position] == ' ' && position > wordStart && !(label.BreakDigits && char.IsDigit(text[position - 1]));

    /// <summary>The word is wider than a line. The character that overflows starts the next one, unless it is a space.</summary>
    int CutWord(int position, float advance)
    {
        var isSpace = text[position] == ' ';
        FinishLine(position, width - advance, isSpace ? position + 1 : position);
        width = isSpace ? 0 : advance;
        return position + 1;
    }

    int FinishLine(int end, float lineWidth, int nextStart)
    {
        // This must come before Append, while the count of finished lines is still this line's
        // index.
        for (var i = lineStart; i < end; i++)
            if (colors[i] is { } color)
                info.Attributes[new(info.Strings.Count, i - lineStart)] = new(isBold: false, isItalic: false, color);

        info.Append(text[lineStart..end], lineWidth);
        lineStart = nextStart;
        wordStart = nextStart;
        width = 0;
        return nextStart;
    }
}
