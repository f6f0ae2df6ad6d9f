namespace Engine.Text;

/// <summary>
/// Parses rich-text tags: &lt;color=#rrggbbaa&gt;, &lt;u&gt;, &lt;u color=#rrggbbaa&gt; and &lt;b&gt;, and their closing tags. Anything
/// else in angle brackets is plain text.
/// </summary>
sealed class TagReader
{
    const string ColorTag = "<color=";
    const string LineColorTag = "<u color=";

    readonly List<Color> colors = [];
    readonly List<Color?> lines = [];
    int boldness;

    internal void Clear()
    {
        colors.Clear();
        lines.Clear();
        boldness = 0;
    }

    /// <summary>The length of the tag that the text begins with, or 0.</summary>
    internal int Read(ReadOnlySpan<char> text)
    {
        var length = text.IndexOf('>') + 1;
        var tag = text[..length];
        switch (tag)
        {
            case "<b>": boldness++; break;
            case "</b>": boldness = Math.Max(0, boldness - 1); break;
            case "<u>": lines.Add(null); break;
            case "</u>": DropLast(lines); break;
            case "</color>": DropLast(colors); break;
            default:
                if (ColorIn(tag, ColorTag) is { } color)
                    colors.Add(color);
                else if (ColorIn(tag, LineColorTag) is { } lineColor)
                    lines.Add(lineColor);
                else
                    return 0;
                break;
        }

        return length;
    }

    /// <summary>Applies the open tags to a letter.</summary>
    internal void Mark(ref Letter letter)
    {
        letter.isBold = boldness > 0;
        letter.isUnderlined = lines.Count > 0;
        if (colors.Count > 0)
            letter.color = colors[^1];
        if (lines.Count > 0)
            letter.lineColor = lines[^1];
    }

    static Color? ColorIn(ReadOnlySpan<char> tag, string start) =>
        tag.StartsWith(start) && Color.TryParseHtml(tag[start.Length..^1].ToString(), out var color) ? color : null;

    static void DropLast<T>(List<T> list)
    {
        if (list.Count > 0)
            list.RemoveAt(list.Count - 1);
    }
}
