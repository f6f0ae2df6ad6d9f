using Engine.Drawing;

namespace Engine.Text;

/// <summary>
/// A character as a font draws it. Measures are fractions of the font size, counted from the pen on the base line.
/// </summary>
public sealed class Glyph(float advance, Texture? texture = null, Rect place = default, Rect texels = default)
{
    /// <summary>How far the pen moves on.</summary>
    public float Advance => advance;

    /// <summary>Holds its distance field; blanks have none.</summary>
    public Texture? Texture => texture;

    /// <summary>Where the field lies. Its ink is smaller by the font's <see cref="Font.Reach"/> at each side.</summary>
    public Rect Place => place;

    /// <summary>The field in the texture, in fractions from the upper left.</summary>
    public Rect Texels => texels;
}
