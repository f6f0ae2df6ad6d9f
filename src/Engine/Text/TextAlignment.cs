namespace Engine.Text;

/// <summary>
/// Where a text stands in its rectangle: one of the first six for its lines, and one of the others for the whole.
/// What isn't said is centred.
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

    /// <summary>Centred by what is seen of the characters, not by the room they take.</summary>
    Geometry = 32,

    Top = 256,
    Middle = 512,
    Bottom = 1024,

    /// <summary>The first base line runs through the middle.</summary>
    Baseline = 2048,

    /// <summary>Centred by what is seen of the characters.</summary>
    Midline = 4096,

    /// <summary>The first line's capitals are centred.</summary>
    Capline = 8192,
}
