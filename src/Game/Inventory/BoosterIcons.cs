using Engine.Drawing;
using Modules.Match3;

namespace Quenlith;

/// <summary>The pictures by which shops show boosters.</summary>
public static class BoosterIcons
{
    public static Sprite? Of(InLevelBoosterType tool) => Sprite.Named($"Tools/{tool.ToString().ToLowerInvariant()}");

    public static Sprite? Of(InitialBoosterType booster) => Sprite.Named(booster switch
    {
        InitialBoosterType.VerticalOrHorizontalRocket => "Boosters/rocketHorizontalRed",
        InitialBoosterType.Bomb => "Boosters/bomb",
        InitialBoosterType.ColorBall => "Boosters/colorBall",
        _ => throw new ArgumentOutOfRangeException(nameof(booster), booster, "Only a single start booster has an icon."),
    });
}
