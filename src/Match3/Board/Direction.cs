namespace Modules.Match3;

/// <summary>A set of sides: the way a cell's objects fall, the edge a wall stands on, the sides that a hit strikes.</summary>
[Flags]
public enum Direction : byte
{
    None = 0,
    Left = 1,
    Up = 2,
    Right = 4,
    Down = 8,
    UpLeft = Up | Left,
    Horizontal = Left | Right,
    UpRight = Up | Right,
    DownLeft = Down | Left,
    Vertical = Up | Down,
    DownRight = Down | Right,
    Everywhere = Horizontal | Vertical,
}
