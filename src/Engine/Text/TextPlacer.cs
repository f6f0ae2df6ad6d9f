/*
 * Turns the line ranges from LineBreaker into letter positions, with the area's upper left corner
 * as origin and y growing upwards. Place first lays out the lines from a provisional base line at
 * 0, then shifts the whole text vertically. Positions are written into the given letters, where
 * TextPainter reads them.
 */
using System.Numerics;

namespace Engine.Text;

/// <summary>Positions the letters of wrapped lines. All metrics are fractions of the font size.</summary>
static class TextPlacer
{
    const TextAlignment Horizontal = TextAlignment.Left | TextAlignment.Center | TextAlignment.Right
        | TextAlignment.Justified | TextAlignment.Flush | TextAlignment.Geometry;

    internal static void Place(Letters letters, List<TextLine> lines, Font font, Vector2 available, float lineHeight, TextAlignment alignment)
    {
        var pen = 0f;
        foreach (var line in lines)
        {
            PlaceLine(letters, line, font, available.X, alignment & Horizontal, pen);
            pen -= lineHeight;
        }

        var shift = FirstBaseLine(letters, font, available.Y, -pen - lineHeight, alignment & ~Horizontal);
        for (var i = 0; i < letters.Count; i++)
            letters[i].position.Y += shift;
    }

    /// <param name="height">From the first base line to the last.</param>
    static float FirstBaseLine(Letters letters, Font font, float available, float height, TextAlignment alignment) => alignment switch
    {
        TextAlignment.Top => -font.Ascent,
        TextAlignment.Bottom => height + font.Descent - available,
        TextAlignment.Baseline => -available / 2,
        TextAlignment.Capline => (-available - font.CapHeight) / 2,
        TextAlignment.Midline => -available / 2 - InkOf(letters, 0, letters.Count, font).Center.Y,
        _ => (height + font.Descent - font.Ascent - available) / 2,
    };

    static void PlaceLine(Letters letters, TextLine line, Font font, float available, TextAlignment alignment, float y)
    {
        // A missing or combined horizontal flag matches no single case and is centred.
        var left = alignment switch
        {
            TextAlignment.Left or TextAlignment.Justified or TextAlignment.Flush => 0,
            TextAlignment.Right => available - line.Width,
            _ => (available - line.Width) / 2,
        };
        // With 10 available, a width of 8 and four blanks, each blank grows by 0.5. The inner
        // maximum prevents division by zero in a line without blanks; the outer one keeps an
        // overlong line from being squeezed.
        var stretch = alignment == TextAlignment.Flush || alignment == TextAlignment.Justified && !line.EndsParagraph
            ? MathF.Max(0, available - line.Width) / MathF.Max(1, BlanksIn(letters, line)) : 0;

        var pen = left;
        for (var i = line.Start; i < line.End; i++)
        {
            ref var letter = ref letters[i];
            // LineBreaker also leaves out the first letter's kerning, so the pen agrees with
            // line.Width.
            if (i > line.Start)
                pen += letter.kerning;
            letter.position = new Vector2(pen, y);
            pen += letter.advance + (letter.character == ' ' ? stretch : 0);
        }

        if (alignment != TextAlignment.Geometry)
            return;
        // The centring by advances was provisional; this moves the centre of the ink to the
        // middle.
        var offset = available / 2 - InkOf(letters, line.Start, line.End, font).Center.X;
        for (var i = line.Start; i < line.End; i++)
            letters[i].position.X += offset;
    }

    static int BlanksIn(Letters letters, TextLine line)
    {
        var count = 0;
        for (var i = line.Start; i < line.End; i++)
            if (letters[i].character == ' ')
                count++;

        return count;
    }

    /// <summary>The visible bounds of a range of letters.</summary>
    static Rect InkOf(Letters letters, int start, int end, Font font)
    {
        Rect? ink = null;
        for (var i = start; i < end; i++)
            if (letters[i] is { glyph: { Texture: not null } glyph, position: var position })
            {
                // Glyph bounds extend beyond the visible shape by the font's reach, which is
                // trimmed here.
                var own = new Rect(position + glyph.Bounds.Min, position + glyph.Bounds.Max).Grow(-font.Reach);
                ink = ink?.Join(own) ?? own;
            }

        return ink ?? default;
    }
}
