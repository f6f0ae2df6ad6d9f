using System.Numerics;

namespace Engine.Text;

/// <summary>A character of a text, with its layout and the style from its tags.</summary>
struct Letter
{
    internal char character;

    /// <summary>Null for line feeds and low surrogates.</summary>
    internal Glyph? glyph;

    /// <summary>The horizontal advance, in fractions of the font size.</summary>
    internal float advance;

    /// <summary>The kerning after the previous letter, ignored at the start of a line.</summary>
    internal float kerning;

    /// <summary>Its pen position on the baseline, relative to the upper left of the text's rectangle, y up.</summary>
    internal Vector2 position;

    /// <summary>Overrides the text's colour.</summary>
    internal Color? color;
    internal bool isBold;
    internal bool isUnderlined;

    /// <summary>Overrides the colour of its underline.</summary>
    internal Color? lineColor;
}
