using Engine.Drawing;
using Modules.Match3;
using Modules.Match3.Blueprints;

namespace Quenlith;

/// <summary>The icons of tools and start boosters.</summary>
public static class BoosterIcons
{
    public static Sprite? Of(InLevelBoosterType tool) => Sprite.Named($"Tools/{tool.ToString().ToLowerInvariant()}");

    /// <summary>The sprite of the board object that the booster becomes.</summary>
    public static Sprite? Of(InitialBoosterType booster) =>
        Library.Blueprints?[GetObjectTypeByInitialBoosterType(booster)]?.Visual.GetSprite(ObjectColor.None, 1);

    /// <summary>The kind of board object that shows a start booster.</summary>
    public static ObjectType GetObjectTypeByInitialBoosterType(InitialBoosterType type) => type switch
    {
        InitialBoosterType.VerticalOrHorizontalRocket => ObjectType.HorizontalCracker,
        InitialBoosterType.Bomb => ObjectType.Bomb,
        InitialBoosterType.ColorBall => ObjectType.ColorBall,
        _ => ObjectType.Object,
    };
}
