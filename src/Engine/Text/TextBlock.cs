using System.Numerics;
using Engine.Drawing;

namespace Engine.Text;

/// <summary>A parsed text in a font, which can be measured, laid out and drawn repeatedly. Metrics are fractions of the font size.</summary>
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

    /// <summary>The width of the widest line when wrapped at that width.</summary>
    internal float WidthAt(float wrapWidth)
    {
        tried.Break(letters, wrapWidth, spacing);
        return tried.Width;
    }

    /// <summary>The x of a character index in a single-line text.</summary>
    internal float PenAt(int index)
    {
        var pen = 0f;
        for (var i = 0; i < Math.Min(index, Count); i++)
            pen += letters[i].advance + (i > 0 ? letters[i].kerning : 0);

        return pen;
    }

    internal float HeightAt(float wrapWidth)
    {
        tried.Break(letters, wrapWidth, spacing);
        return HeightOf(tried.Lines.Count);
    }

    /// <summary>Whether the text, wrapped at that width, fits an area without breaking a word.</summary>
    internal bool Fits(Vector2 area, float wrapWidth)
    {
        tried.Break(letters, wrapWidth, spacing);
        return !tried.BreaksWords && tried.Width <= area.X + LineBreaker.Tolerance
            && HeightOf(tried.Lines.Count) <= area.Y + LineBreaker.Tolerance;
    }

    internal void Arrange(Vector2 area, float wrapWidth, TextAlignment alignment)
    {
        shown.Break(letters, wrapWidth, spacing);
        TextPlacer.Place(letters, shown.Lines, font, area, lineHeight, alignment);
    }

    /// <summary>Adds the laid-out text to a mesh, at an upper left corner.</summary>
    internal void AddTo(Mesh mesh, Vector2 corner, float size, int visible, TextStyle style, Color color)
    {
        painter.Begin(mesh, font, corner, size);
        painter.Add(letters, shown.Lines, visible, style, color);
    }

    float HeightOf(int lines) => lines == 0 ? 0 : font.Ascent + font.Descent + (lines - 1) * lineHeight;
}
