namespace Modules.Match3;

/// <summary>The interface's description of a kind of start booster. Not used by the game.</summary>
public static class InitialBooster
{
    public static string GetSpriteName(InitialBoosterType boosterType) => boosterType switch
    {
        InitialBoosterType.VerticalOrHorizontalRocket => "RocketsBooster",
        InitialBoosterType.Bomb => "BombBooster",
        InitialBoosterType.ColorBall => "ColorBallBooster",
        _ => throw new ArgumentException($"Unknown booster type {boosterType}"),
    };

    public static ObjectType GetObjectType(InitialBoosterType initialBoosterType) => initialBoosterType switch
    {
        InitialBoosterType.VerticalOrHorizontalRocket => ObjectType.HorizontalCracker,
        InitialBoosterType.Bomb => ObjectType.Bomb,
        InitialBoosterType.ColorBall => ObjectType.ColorBall,
        _ => ObjectType.Object,
    };
}
