namespace Engine.Text;

/// <summary>
/// The alignment of a text in its rectangle: one horizontal flag (the first six) and one vertical flag. An omitted one means centred.
/// </summary>
[Flags]
public enum TextAlignment
{
    Left = 1,
    Center = 2,
    Right = 4,

    /// <summary>Lines that were wrapped fill the width.</summary>
    Justified = 8,

    /// <summary>All lines fill the width, the last one too.</summary>
    Flush = 16,

    /// <summary>Centred by the visible glyph bounds instead of the advances.</summary>
    Geometry = 32,

    Top = 256,
    Middle = 512,
    Bottom = 1024,

    /// <summary>The first base line runs through the middle.</summary>
    Baseline = 2048,

    /// <summary>Vertically centred by the visible glyph bounds.</summary>
    Midline = 4096,

    /// <summary>The first line's capitals are centred.</summary>
    Capline = 8192,
}
