namespace Modules.Match3;

/// <summary>What a tile rule requires of one cell.</summary>
public enum PatternCheck : byte
{
    DontCare = 0,
    Presented = 1,
    Empty = 2,
}
