using System.Numerics;
using Engine;
using Engine.Particles;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>How generators open, and how what they make gets to its cell or to the goal.</summary>
static class GeneratorEffects
{
    const float RiseSeconds = 0.26f;
    const float DropSeconds = 0.24f;

    static readonly Color turquoise = new(0.3f, 0.85f, 0.8f);

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        library.fxs[FxType.GiftOpen] = new Effect("GiftOpen")
            .Flash(Palette.Gold, size: 340, seconds: 0.35f)
            .Debris(turquoise, count: 7, "confetti")
            .Debris(Palette.Rose, count: 7, "confetti", "star");
        library.fxs[FxType.GiftOpenTrail] = Trail("GiftTrail", Palette.Gold, "spark", Color.White)
            .Ribbon(new Gradient((0, Color.White), (0.25f, Palette.Rose), (1, turquoise.WithAlpha(0))), width: 44, seconds: 0.22f);
        library.fxs[FxType.GiftTransform] = Arrival("GiftTransform", Palette.Gold);
        library.fxs[FxType.MailBoxOpen] = MailBoxOpen();
        library.fxs[FxType.MailBoxOpenTrail] = Trail("LetterTrail", Palette.Cream, "envelope", Color.White);
        library.fxs[FxType.MailBoxTransform] = Arrival("LetterTransform", Palette.Cream);
        library.fxs[FxType.PolaroidFlash] = PolaroidFlash();
        library.fxs[FxType.PolaroidSparkles] = new Effect("PolaroidSparkles").Wake(Palette.Cream, spacing: 40);
        library.fxs[FxType.BoxDestroy] = Vanish("BoxDestroy", Palette.Rose);

        AddArc(library, CurvePlacement.GiftTrailStart, CurvePlacement.GiftTrailFinish, height: 170);
        AddArc(library, CurvePlacement.MailBoxTrailStart, CurvePlacement.MailBoxTrailFinish, height: 110);
        library.curves[CurvePlacement.PolaroidPhotoFlyToUi] = BoardMotions.FlightToGoal(seconds: 0.7f, peakScale: 1.5f, endScale: 0.85f);
    }

    /// <summary>The two halves of a thrown thing's flight, which peaks so high above the higher of its ends.</summary>
    internal static void AddArc(Visuals library, CurvePlacement rise, CurvePlacement drop, float height)
    {
        library.curves[rise] = new AnimationData { Time = RiseSeconds, PositionShift = Vector3.UnitY * height, PositionCurve = Curves.EaseOut };
        library.curves[drop] = new AnimationData { Time = DropSeconds, PositionCurve = Curves.EaseIn };
    }

    /// <summary>A tumbling picture that lasts as long as an arc, with sparks behind it.</summary>
    internal static Effect Trail(string name, Color wake, string picture, Color tint) => new Effect(name)
        .Wake(wake)
        .Layer(picture, tint, head =>
        {
            head.bursts = [new Burst(0, 1)];
            head.life = RiseSeconds + DropSeconds + 0.08f;
            head.size = 104;
            head.angle = (-20, 20);
            head.spin = (-120, 120);
            head.sizeOverLife = Curves.Swing((0, 0.4f), (0.45f, 1.15f), (1, 0.9f));
        });

    internal static SceneObject MailBoxOpen() => new Effect("MailBoxOpen").Sparks(Palette.Cream, count: 5, reach: 100);

    internal static SceneObject MailBoxVanish() => Vanish("MailBoxVanish", Palette.Sky);

    internal static SceneObject PolaroidFlash() => new Effect("PolaroidFlash")
        .Flash(Color.White, size: 330, seconds: 0.2f)
        .Ring(Color.White, size: 240)
        .Sparks(Palette.Sky.Lighter(), count: 4, reach: 110);

    /// <summary>The flash lasts until the item has taken the piece's place.</summary>
    static SceneObject Arrival(string name, Color color) => new Effect(name)
        .Flash(color.Lighter(), size: 280, seconds: 0.5f)
        .Ring(color, size: 210).Delayed(0.15f)
        .Sparks(color.Lighter(), count: 5, reach: 90).Delayed(0.15f);

    static SceneObject Vanish(string name, Color color) =>
        new Effect(name).Puff(Palette.Cream.WithAlpha(0.8f), count: 7, size: 130).Debris(color, count: 6, "confetti", "star");
}
