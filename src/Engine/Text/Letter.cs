using System.Numerics;

namespace Engine.Text;

/// <summary>A character of a text, with what the tags around it say.</summary>
struct Letter
{
    internal char character;

    /// <summary>Null for line feeds and the second half of a pair.</summary>
    internal Glyph? glyph;

    /// <summary>How far the pen moves on, in fractions of the font size.</summary>
    internal float advance;

    /// <summary>What it moves after the letter before, unless it begins a line.</summary>
    internal float kerning;

    /// <summary>Where it stands on its base line, counted from the upper left of the text's rectangle, y up.</summary>
    internal Vector2 place;

    /// <summary>Takes the place of the text's colour.</summary>
    internal Color? color;
    internal bool isBold;
    internal bool isUnderlined;

    /// <summary>Takes the place of the letter's colour below it.</summary>
    internal Color? lineColor;
}
