namespace Modules.Match3;

/// <summary>Pairs of boosters that are placed on the board together.</summary>
public enum HardInitialBoosterType : byte
{
    None = 0,
    TwoVerticalOrHorizontalRocket = 1,
    VerticalOrHorizontalRocketAndColorBall = 2,
}
