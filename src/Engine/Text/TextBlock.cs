using System.Numerics;
using Engine.Drawing;

namespace Engine.Text;

/// <summary>
/// A text set in a font: read once, then measured, arranged and drawn as often as needed. Measures are fractions of the font size.
/// </summary>
sealed class TextBlock
{
    static readonly TextPainter painter = new();

    readonly Letters letters = new();
    readonly LineBreaker shown = new();
    readonly LineBreaker tried = new();
    Font font = null!;
    float spacing;
    float lineHeight;

    internal int Count => letters.Count;

    internal char this[int index] => letters[index].character;

    internal void Read(ReadOnlySpan<char> text, Font font, float spacing, float lineSpacing, bool hasTags)
    {
        this.font = font;
        this.spacing = spacing;
        lineHeight = font.LineHeight + lineSpacing;
        letters.Read(text, font, spacing, hasTags);
    }

    /// <summary>The widest line when lines end at that width.</summary>
    internal float WidthAt(float room)
    {
        tried.Break(letters, room, spacing);
        return tried.Width;
    }

    /// <summary>Where a character of a single line begins, or the line ends, counted from its first.</summary>
    internal float PenAt(int index)
    {
        var pen = 0f;
        for (var i = 0; i < Math.Min(index, Count); i++)
            pen += letters[i].advance + (i > 0 ? letters[i].kerning : 0);

        return pen;
    }

    internal float HeightAt(float room)
    {
        tried.Break(letters, room, spacing);
        return HeightOf(tried.Lines.Count);
    }

    /// <summary>Lines of that width fit into a place, and no word has to be broken.</summary>
    internal bool Fits(Vector2 place, float room)
    {
        tried.Break(letters, room, spacing);
        return !tried.BreaksWords && tried.Width <= place.X + LineBreaker.Tolerance
            && HeightOf(tried.Lines.Count) <= place.Y + LineBreaker.Tolerance;
    }

    internal void Arrange(Vector2 place, float room, TextAlignment alignment)
    {
        shown.Break(letters, room, spacing);
        TextPlacer.Place(letters, shown.Lines, font, place, lineHeight, alignment);
    }

    /// <summary>Draws what was arranged, from an upper left corner on.</summary>
    internal void AddTo(Mesh mesh, Vector2 corner, float size, int visible, TextStyle style, Color color)
    {
        painter.Begin(mesh, font, corner, size);
        painter.Add(letters, shown.Lines, visible, style, color);
    }

    float HeightOf(int lines) => lines == 0 ? 0 : font.Ascent + font.Descent + (lines - 1) * lineHeight;
}
