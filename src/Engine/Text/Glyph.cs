using Engine.Drawing;

namespace Engine.Text;

/// <summary>A character's metrics and texture region. Metrics are fractions of the font size, relative to the pen on the baseline.</summary>
public sealed class Glyph(float advance, Texture? texture = null, Rect bounds = default, Rect texels = default)
{
    /// <summary>The horizontal advance of the pen.</summary>
    public float Advance => advance;

    /// <summary>The texture with its distance field; null for whitespace.</summary>
    public Texture? Texture => texture;

    /// <summary>The quad of its distance field, which exceeds the visible glyph by <see cref="Font.Reach"/> on each side.</summary>
    public Rect Bounds => bounds;

    /// <summary>The field in the texture, in fractions from the upper left.</summary>
    public Rect Texels => texels;
}
