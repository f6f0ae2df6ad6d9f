using Engine;
using Engine.Particles;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The colour ball and the lamp as they lie on the board, the template of their rays, and the mark on a ray's target.</summary>
static class ColorBallLook
{
    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ObjectType.ColorBall, Ball);
        Looks.Register(ObjectType.Lamp, Lamp);
        Resources.Register(BoosterObject.PathOf(ObjectType.ColorBall), () => new SceneObject("ColorBallRay").Add<ColorBallObject>().Owner);
    }

    [ResourceBuilder(ColorBallFxVisualSettings.AssetName)]
    internal static ColorBallFxVisualSettings BuildMarks() => new()
    {
        SpeedFactor = 1.1f,
        objectFxs = Looks.Colors.ToDictionary(color => color, color => Mark(Palette.Of(color))),
        boosterFxs = new[] { ObjectType.HorizontalCracker, ObjectType.VerticalCracker, ObjectType.RocketBooster, ObjectType.Bomb }
            .ToDictionary(type => type, _ => Mark(Palette.Gold)),
    };

    static VisualSettings Ball()
    {
        var look = AnimatedBoosterLook.Of("Skeletons/colorBall", Looks.ByHealth("Boosters/colorBall"));
        look.animations![0][AnimationType.ActivationIdle] = "fire";
        return look;
    }

    static VisualSettings Lamp() => new()
    {
        sprites = Looks.ByHealth("Boosters/lamp"),
        shadowSprites = Looks.ByHealth("Boosters/lampShadow"),
        specialSortingOrder = Looks.ObstaclesOrder,
        tapTweener = CurvePlacement.ObjectTap,
        targetCollectible = TarvoDefaultTargetCollector.Small(),
        damageVfx = [LampDischarge()],
    };

    /// <summary>The glass bursts, and the plasma crackles on in the cell while the rays leave it.</summary>
    static Effect LampDischarge() => new Effect("LampDischarge")
        .Flash(Palette.Of(ObjectColor.DarkBlue).WithAlpha(0.6f), size: 300, seconds: 0.4f).With(glow =>
        {
            glow.duration = 1.3f;
            glow.rate = 8;
        })
        .Sparks(Color.White, count: 6, reach: 90).With(sparks =>
        {
            sparks.duration = 1.3f;
            sparks.rate = 14;
        })
        .Ring(Palette.Sky, size: 340)
        .Debris(Palette.Sky, count: 9, "shard");

    /// <summary>A light behind the target that pulses until the target is gone.</summary>
    static SceneObject Mark(Color color) => new Effect("ColorBallMark", TarvoSortingLayerNames.FxObjectsUnder)
        .Flash(color.WithAlpha(0.45f), size: 250, seconds: 0.5f).With(Repeat)
        .Ring(color.Lighter(), size: 175, seconds: 0.5f).With(Repeat);

    static void Repeat(ParticleSystem layer)
    {
        layer.loops = true;
        layer.duration = 0.25f;
    }
}
