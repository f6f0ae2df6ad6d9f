using Engine;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>What is won by breaking its cover: diamonds in their safes, and masks in crates.</summary>
static class TreasureLooks
{
    static readonly Color steel = new(0.6f, 0.65f, 0.8f);

    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ObjectType.Diamond, Diamond);
        Looks.Register(ObjectType.HiddenMask, () => Treasure("mask", Palette.Gold));
        Looks.Register(ProtectionType.Safe, Safe);
    }

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        library.curves[CurvePlacement.HiddenObjectFlyToUi] = BoardMotions.FlightToGoal(seconds: 0.9f, peakScale: 1.7f, endScale: 0.9f);
        library.fxs[FxType.RiseMask] = new Effect("RiseMask").Wake(Palette.Gold.Lighter());
    }

    /// <summary>On the board it is small enough for its safe; the goal shows it at full size.</summary>
    static VisualSettings Diamond()
    {
        var look = Treasure("diamond", Palette.Sky);
        look.targetIcon = Sprite.Named("Obstacles/diamondIcon");
        return look;
    }

    /// <summary>The effect is for one that no goal needs.</summary>
    static VisualSettings Treasure(string picture, Color gleam)
    {
        var look = HouseholdLooks.Obstacle(CurvePlacement.ObjectTap, picture);
        look.damageVfx = [new Effect("TreasureVanish").Sparks(gleam.Lighter(), count: 7, reach: 110).Burst($"Obstacles/{picture}")];
        look.flyToUiCurve = CurvePlacement.HiddenObjectFlyToUi;
        look.targetCollectible = TarvoDefaultTargetCollector.Big();
        return look;
    }

    /// <summary>Open at health 1 and closed at 2. The diamond stands between the velvet back and the frame.</summary>
    static VisualSettings Safe() => new()
    {
        sprites = Looks.ByHealth("Obstacles/safe1", "Obstacles/safe2"),
        backSprites = Looks.ByHealth("Obstacles/safeBack"),
        damageVfx = [new Effect("SafeBreak").Scatter(steel, count: 7, "shard").Burst("Obstacles/safe1").Sparks(Palette.Gold, count: 6, reach: 110)],
        tapTweener = CurvePlacement.ObjectTap,
        targetIcon = Sprite.Named("Obstacles/safe2"),
        customObjectTemplate = SafeDoor.AddTo(ObstacleTemplates.Layer<Protection>()),
    };
}
