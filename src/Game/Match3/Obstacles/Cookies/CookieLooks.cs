using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Particles;
using Modules.Match3;
using Modules.Match3.Sounds;

namespace Quenlith.Match3;

/// <summary>The cookie, and the hamster that waits for it, cheers it on and eats it.</summary>
static class CookieLooks
{
    static readonly Color dough = new(0.93f, 0.68f, 0.36f);
    static readonly Color chocolate = new(0.42f, 0.23f, 0.14f);

    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ObjectType.Cookie, Cookie);
        Looks.Register(ObjectType.Hamster, Hamster);
    }

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        library.cookieDynamicModule = new CookieDynamicModule();
        library.curves[CurvePlacement.CookieHit] = PieceMotions.Squash(seconds: 0.4f, depth: 0.24f);
        library.fxs[FxType.CookieCrumbs] = Crumbs(count: 5).WithSound("CookieHit");
        library.fxs[FxType.CookieShine] = Shine();
    }

    static VisualSettings Cookie()
    {
        var look = HouseholdLooks.Obstacle(CurvePlacement.ObjectTap, "cookie");
        look.damageVfx = [Crumbs(count: 8)];
        return look;
    }

    static VisualSettings Hamster() => new()
    {
        visualType = VisualType.Animation,
        skeletonDataAssets = [Resources.Load<SkeletonData>("Skeletons/hamster")!],
        animations =
        [
            new()
            {
                [AnimationType.Idle] = "idle",
                [AnimationType.Tap] = "greet",
                [AnimationType.StartFalling] = "perkUp",
                [AnimationType.FallingIdle] = "cheer",
                [AnimationType.EndFalling] = "calmDown",
                [AnimationType.Hit] = "eat",
            },
        ],
        objectEffects =
        [
            [
                new() { eventName = "firstBite", boneName = "head", vfx = Crumbs(count: 4), sfxType = SoundsLibrary.SfxType.CookieEating },
                new() { eventName = "bite", boneName = "head", vfx = Crumbs(count: 3) },
            ],
        ],
        damageVfx = [new Effect("HamsterLeave").Puff(Palette.Cream, count: 6, size: 110).Sparks(Palette.Rose, count: 5, reach: 100)],
        sprites = Looks.ByHealth("Obstacles/hamster"),
        targetIcon = Sprite.Named("Obstacles/hamster"),
        specialSortingOrder = Looks.ObstaclesOrder + 2,
        flyToUiCurve = CurvePlacement.HamsterFlyToUi,
        targetCollectible = TarvoDefaultTargetCollector.Big(),
    };

    static Effect Crumbs(int count) => new Effect("CookieCrumbs")
        .Debris(dough, count, "shard").With(crumbs => crumbs.size = (20, 34))
        .Debris(chocolate, count / 2, "bead").With(chips => chips.size = (16, 24));

    /// <summary>A glow behind the cookie with sparks around it, until it is removed.</summary>
    static Effect Shine() => new Effect("CookieShine", TarvoSortingLayerNames.FxObjectsUpper)
        .Layer("dot", Palette.Gold, glow =>
        {
            glow.loops = true;
            glow.duration = 0.4f;
            glow.bursts = [new Burst(0, 1)];
            glow.life = 0.8f;
            glow.size = 250;
            glow.Glow = 0.7f;
            glow.colorOverLife = EffectLayers.FadeInAndOut;
        })
        .Layer("spark", Palette.Cream, sparks =>
        {
            sparks.loops = true;
            sparks.duration = 0.14f;
            sparks.bursts = [new Burst(0, 1)];
            sparks.shape = EmitterShape.Circle;
            sparks.shapeScale = new Vector3(90, 90, 0);
            sparks.life = 0.6f;
            sparks.size = (40, 62);
            sparks.speed = (90, 130);
            sparks.sizeOverLife = EffectLayers.Twinkle;
        });
}
