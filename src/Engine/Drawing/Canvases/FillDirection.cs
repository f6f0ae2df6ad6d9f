namespace Engine.Drawing;

/// <summary>The way in which a filled image grows as its amount does.</summary>
public enum FillDirection
{
    Right,
    Left,
    Up,
    Down,

    /// <summary>Around the centre, from the top.</summary>
    Clockwise,
    CounterClockwise,
}
