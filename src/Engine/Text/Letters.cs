/*
 * Splits a text into letters with their glyphs, advances and kernings, one for each UTF-16 unit
 * outside the tags. Read overwrites the same array for every text and replaces it only when it is
 * too short, so entries from Count on may be leftovers of a longer text.
 */
namespace Engine.Text;

/// <summary>The parsed characters of a text in a font, rebuilt when the text changes.</summary>
sealed class Letters
{
    readonly TagReader tags = new();
    Letter[] all = new Letter[16];

    internal int Count { get; private set; }

    internal ref Letter this[int index] => ref all[index];

    /// <param name="spacing">Added behind each character, in fractions of the font size.</param>
    internal void Read(ReadOnlySpan<char> text, Font font, float spacing, bool hasTags)
    {
        if (all.Length < text.Length)
            all = new Letter[Math.Max(text.Length, all.Length * 2)];

        Count = 0;
        tags.Clear();
        var previous = 0;
        for (var i = 0; i < text.Length; i++)
        {
            if (hasTags && text[i] == '<' && tags.Read(text[i..]) is > 0 and var length)
            {
                // The loop's own increment takes the last step: a tag of 3 characters at index 0
                // sets i to 2, then 3.
                i += length - 1;
                continue;
            }

            ref var letter = ref all[Count++];
            letter = new Letter { character = text[i] };
            tags.Mark(ref letter);
            // A low surrogate keeps its entry but gets no glyph, since the high one before it
            // carries that of the pair.
            if (text[i] == '\n' || char.IsLowSurrogate(text[i]))
                continue;

            var codepoint = char.IsHighSurrogate(text[i]) && i + 1 < text.Length && char.IsLowSurrogate(text[i + 1])
                ? char.ConvertToUtf32(text[i], text[i + 1]) : text[i];
            letter.glyph = font.GlyphOf(codepoint);
            letter.advance = letter.glyph.Advance + spacing;
            letter.kerning = font.KerningOf(previous, codepoint);
            previous = codepoint;
        }
    }
}
