namespace Modules.Match3;

/// <summary>The seven colours of pieces, and none. The numbers are stored in level files.</summary>
public enum ObjectColor : ushort
{
    Yellow = 0,
    Green = 1,
    Red = 2,
    Blue = 3,
    Violet = 4,
    Orange = 5,
    DarkBlue = 6,
    None = 500,
}
