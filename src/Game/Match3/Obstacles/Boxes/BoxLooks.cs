using System.Numerics;
using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The box of drawings and the box of paints, each with four parts that fly to the goal one by one.</summary>
static class BoxLooks
{
    /// <summary>Where the parts sit; hits take them in reading order, as the last goes first.</summary>
    static readonly Vector3[] places = [new(52, -48, 0), new(-52, -48, 0), new(52, 53, 0), new(-52, 53, 0)];

    static Dictionary<AnimationType, string> PartAnimations => new()
    {
        [AnimationType.Idle] = "idle",
        [AnimationType.Hit] = "hit",
        [AnimationType.ActivationIdle] = "fly",
    };

    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ObjectType.DrawingsBox, DrawingsBox);
        Looks.Register(ObjectType.PaintsBox, () => Box("paintsBox", icon: "paintsIcon"));
    }

    [ResourceBuilder(BigObjectWithPartsSettings.AssetName)]
    internal static BigObjectWithPartsSettings Drawings() => new()
    {
        PartsVisualType = VisualType.Animation,
        PartsInfo = Parts("drawing", CurvePlacement.DrawingsPartVerticalFlyToUi),
        AnimationsNames = PartAnimations,
        SpecialSortingOrder = SpecialLooks.Order + 1,
    };

    [ResourceBuilder(BigColorObjectWithPartsSettings.AssetName)]
    internal static BigColorObjectWithPartsSettings Paints() => new()
    {
        PartsVisualType = VisualType.Animation,
        PartsInfo = Parts("paintJar", CurvePlacement.PaintPartFlyToUi),
        Animations = [SpecialLooks.Skeleton("paintJar")],
        AnimationsNames = PartAnimations,
        SpecialSortingOrder = SpecialLooks.Order + 1,
        IsRandomGeneratePartColor = true,
    };

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        library.curves[CurvePlacement.DrawingsPartVerticalFlyToUi] = BoardMotions.FlightToGoal(seconds: 0.7f, peakScale: 1.2f, endScale: 0.95f);
        library.curves[CurvePlacement.PaintPartFlyToUi] = BoardMotions.FlightToGoal(seconds: 0.62f, peakScale: 1.15f, endScale: 0.95f);

        GeneratorEffects.AddArc(library, CurvePlacement.PaintTrailStart, CurvePlacement.PaintTrailFinish, height: 140);
        AddColored(library, ColoredFxType.PaintBoxMuzzle, paint => new Effect("PaintMuzzle").Puff(paint, count: 5, size: 90));
        AddColored(library, ColoredFxType.PaintBoxTrail, paint => GeneratorEffects.Trail("PaintTrail", paint, "bead", paint));
        AddColored(library, ColoredFxType.PaintBoxSplash, paint => new Effect("PaintSplash").Ring(paint, size: 200).Debris(paint, count: 8, "bead"));
    }

    static void AddColored(Visuals library, ColoredFxType type, Func<Color, SceneObject> build) =>
        library.coloredFxs[type] = Looks.Colors.ToDictionary(color => color, color => build(Palette.Of(color)));

    /// <summary>A template of its own keeps a box that is killed with parts left out of the pool.</summary>
    static VisualSettings Box(string name, string icon)
    {
        var look = SpecialLooks.Animated(name, icon, ("idle", "hit"));
        look.sprites = Looks.ByHealth($"Specials/{name}");
        look.customObjectTemplate = ObjectTemplate.Build();
        return look;
    }

    static VisualSettings DrawingsBox()
    {
        var look = Box("drawingsBox", icon: "drawingsIcon");
        look.objectEffects = [[new ObjectAnimationFxInfo { eventName = "knock", boneName = "effects", vfx = Scraps() }]];
        return look;
    }

    static Effect Scraps() => new Effect("DrawingsBoxHit")
        .Debris(Palette.Cream, count: 7, "confetti")
        .Debris(Palette.Rose, count: 3, "splinter");

    static List<BigObjectWithPartsInfo> Parts(string skeleton, CurvePlacement flight) =>
        [.. places.Select(place => new BigObjectWithPartsInfo { partShift = place, skeletonDataAsset = SpecialLooks.Skeleton(skeleton), flyToUiCurve = flight })];
}
