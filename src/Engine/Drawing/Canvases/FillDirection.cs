namespace Engine.Drawing;

/// <summary>The direction in which a filled image grows.</summary>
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
