namespace Engine.Text;

/// <summary>Word wrapping: breaks lines at spaces and after dashes, and inside a word only if it is wider than a line.</summary>
sealed class LineBreaker
{
    /// <summary>A text given exactly the width it asked for isn't broken by a rounding error.</summary>
    internal const float Tolerance = 0.001f;

    readonly List<TextLine> lines = [];

    internal List<TextLine> Lines => lines;

    /// <summary>The widest line, in fractions of the font size like everything here.</summary>
    internal float Width { get; private set; }

    /// <summary>Whether a word had to be broken.</summary>
    internal bool BreaksWords { get; private set; }

    /// <param name="spacing">The character spacing included in each letter's advance.</param>
    internal void Break(Letters letters, float maxWidth, float spacing)
    {
        lines.Clear();
        Width = 0;
        BreaksWords = false;
        var start = 0;
        var pen = 0f;

        // The line up to the last break opportunity, and the index where the next line would then begin.
        var candidate = new TextLine();
        var next = 0;
        var width = 0f;
        for (var i = 0; i < letters.Count; i++)
        {
            ref readonly var letter = ref letters[i];
            if (letter.character == '\n')
            {
                Add(new TextLine(start, i, width, true));
                start = i + 1;
                next = i + 1;
                pen = 0;
                width = 0;
                continue;
            }

            var end = pen + letter.advance + (i > start ? letter.kerning : 0);
            if (letter.character == ' ')
            {
                if (i == start || letters[i - 1].character != ' ')
                    candidate = new TextLine(start, i, width, false);
                next = i + 1;
                pen = end;
                continue;
            }

            if (end - spacing > maxWidth + Tolerance && i > start && letter.advance > 0)
            {
                BreaksWords |= next == start;
                Add(next > start ? candidate : new TextLine(start, i, width, false));
                start = next = next > start ? next : i;
                i = start - 1;
                pen = 0;
                width = 0;
                continue;
            }

            pen = end;
            width = end - spacing;
            if (letter.character is '-' or '–' or '—' && i > start && letters[i - 1].character != ' ')
            {
                candidate = new TextLine(start, i + 1, width, false);
                next = i + 1;
            }
        }

        if (letters.Count > 0)
            Add(new TextLine(start, letters.Count, width, true));
    }

    void Add(TextLine line)
    {
        lines.Add(line);
        Width = MathF.Max(Width, line.Width);
    }
}
