namespace Modules.Match3;

/// <summary>Which way line rockets may lie that are put on the board when a level starts. The numbers are stored in level files.</summary>
public enum InitialRocketBoosterMode : ushort
{
    Any = 0,
    OnlyHorizontal = 1,
    OnlyVertical = 2,
}
