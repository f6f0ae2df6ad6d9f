namespace Engine.Drawing;

/// <summary>How a sprite fills the size given to it.</summary>
public enum DrawMode
{
    /// <summary>Stretched as a whole.</summary>
    Simple,

    /// <summary>Nine-sliced: the border keeps its size, and the centre is stretched.</summary>
    Sliced,

    /// <summary>Repeated from the lower left, cut off where the size ends.</summary>
    Tiled,

    /// <summary>Stretched as a whole, and clipped to the fill amount.</summary>
    Filled,
}
