using System.Numerics;

namespace Engine.Text;

/// <summary>Puts the letters of broken lines in their places. All measures are fractions of the font size.</summary>
static class TextPlacer
{
    const TextAlignment Across = TextAlignment.Left | TextAlignment.Center | TextAlignment.Right
        | TextAlignment.Justified | TextAlignment.Flush | TextAlignment.Geometry;

    internal static void Place(Letters letters, List<TextLine> lines, Font font, Vector2 room, float lineHeight, TextAlignment alignment)
    {
        var pen = 0f;
        foreach (var line in lines)
        {
            PlaceLine(letters, line, font, room.X, alignment & Across, pen);
            pen -= lineHeight;
        }

        var shift = FirstBaseLine(letters, font, room.Y, -pen - lineHeight, alignment & ~Across);
        for (var i = 0; i < letters.Count; i++)
            letters[i].place.Y += shift;
    }

    /// <param name="height">From the first base line to the last.</param>
    static float FirstBaseLine(Letters letters, Font font, float room, float height, TextAlignment alignment) => alignment switch
    {
        TextAlignment.Top => -font.Ascent,
        TextAlignment.Bottom => height + font.Descent - room,
        TextAlignment.Baseline => -room / 2,
        TextAlignment.Capline => (-room - font.CapHeight) / 2,
        TextAlignment.Midline => -room / 2 - InkOf(letters, 0, letters.Count, font).Center.Y,
        _ => (height + font.Descent - font.Ascent - room) / 2,
    };

    static void PlaceLine(Letters letters, TextLine line, Font font, float room, TextAlignment alignment, float y)
    {
        var left = alignment switch
        {
            TextAlignment.Left or TextAlignment.Justified or TextAlignment.Flush => 0,
            TextAlignment.Right => room - line.Width,
            _ => (room - line.Width) / 2,
        };
        var stretch = alignment == TextAlignment.Flush || alignment == TextAlignment.Justified && !line.EndsParagraph
            ? MathF.Max(0, room - line.Width) / MathF.Max(1, BlanksIn(letters, line)) : 0;

        var pen = left;
        for (var i = line.Start; i < line.End; i++)
        {
            ref var letter = ref letters[i];
            if (i > line.Start)
                pen += letter.kerning;
            letter.place = new Vector2(pen, y);
            pen += letter.advance + (letter.character == ' ' ? stretch : 0);
        }

        if (alignment != TextAlignment.Geometry)
            return;
        var offset = room / 2 - InkOf(letters, line.Start, line.End, font).Center.X;
        for (var i = line.Start; i < line.End; i++)
            letters[i].place.X += offset;
    }

    static int BlanksIn(Letters letters, TextLine line)
    {
        var count = 0;
        for (var i = line.Start; i < line.End; i++)
            if (letters[i].character == ' ')
                count++;

        return count;
    }

    /// <summary>The rectangle around what is seen of some letters.</summary>
    static Rect InkOf(Letters letters, int start, int end, Font font)
    {
        Rect? ink = null;
        for (var i = start; i < end; i++)
            if (letters[i] is { glyph: { Texture: not null } glyph, place: var place })
            {
                var own = new Rect(place + glyph.Place.Min, place + glyph.Place.Max).Grow(-font.Reach);
                ink = ink?.Join(own) ?? own;
            }

        return ink ?? default;
    }
}
