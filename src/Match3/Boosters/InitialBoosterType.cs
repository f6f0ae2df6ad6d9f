namespace Modules.Match3;

/// <summary>The boosters that a player may have placed on the board when a level starts.</summary>
[Flags]
public enum InitialBoosterType : byte
{
    None = 0,
    VerticalOrHorizontalRocket = 1,
    Bomb = 2,
    ColorBall = 4,
}
