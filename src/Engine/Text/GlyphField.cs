namespace Engine.Text;

/// <summary>
/// Distances to a character's outline, a byte each, row by row from above: 128 on the outline, more inside.
/// Left and top lead from the pen on the base line to the field's upper left, y up.
/// </summary>
public sealed record GlyphField(int Width, int Height, float Left, float Top, byte[] Distances);
