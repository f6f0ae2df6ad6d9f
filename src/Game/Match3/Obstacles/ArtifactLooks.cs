using System.Numerics;
using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The toys that have to be brought down to an exit: a spinning top, and a drum that covers four cells.</summary>
static class ArtifactLooks
{
    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ObjectType.Artifact, SpinningTop);
        Looks.Register(ObjectType.BigArtifact, () => Toy("Obstacles/drum", CurvePlacement.BigArtifactFlyToUi));
    }

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        library.curves[CurvePlacement.ArtifactFlyToUi] = BoardMotions.FlightToGoal(seconds: 0.9f, peakScale: 1.7f, endScale: 0.9f);
        library.curves[CurvePlacement.BigArtifactFlyToUi] = BoardMotions.FlightToGoal(seconds: 1, peakScale: 1.25f, endScale: 0.45f);
        library.fxs[FxType.AquaSplash] = DrumRoll();
    }

    /// <summary>The flying drum is drawn over all effects of the board, so the notes must get far to be seen.</summary>
    static Effect DrumRoll() => new Effect("BigArtifactLift")
        .Debris(Palette.Gold, count: 9, "note").With(notes =>
        {
            notes.life = (0.7f, 0.85f);
            notes.size = (70, 96);
            notes.speed = (620, 800);
            notes.spread = 220;
            notes.gravity = 500;
            notes.angle = (-20, 20);
            notes.spin = (-50, 50);
        })
        .Ring(Palette.Gold, size: 520, seconds: 0.45f)
        .WithSound("DrumRoll");

    static Effect SpinningTopLift() => new Effect("ArtifactLift")
        .Ring(Palette.Gold, size: 340, seconds: 0.4f)
        .Sparks(Palette.Gold.Lighter(), count: 8, reach: 190, seconds: 0.55f);

    /// <summary>Its normal map needs a draw call of its own, so it keeps out of the other obstacles' order.</summary>
    static VisualSettings SpinningTop()
    {
        var look = Toy("Obstacles/spinningTop", CurvePlacement.ArtifactFlyToUi);
        look.normalMapTextures[ObjectColor.None] = [NormalMaps.Dome(share: new Vector2(0.82f, 0.76f))];
        look.specialSortingOrder = Looks.ObstaclesOrder + 1;
        look.targetCollectible = TarvoDefaultTargetCollector.Big().WithLiftEffect(SpinningTopLift());
        return look;
    }

    static VisualSettings Toy(string picture, CurvePlacement flight) => new()
    {
        sprites = Looks.ByHealth(picture),
        specialSortingOrder = Looks.ObstaclesOrder,
        tapTweener = CurvePlacement.ObjectTap,
        flyToUiCurve = flight,
        targetCollectible = TarvoDefaultTargetCollector.Big(),
    };
}
