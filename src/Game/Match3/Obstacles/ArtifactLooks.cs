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
        library.fxs[FxType.AquaSplash] = new Effect("BigArtifactLift")
            .Ring(Palette.Sky, size: 460, seconds: 0.45f)
            .Debris(Palette.Sky, count: 10, "bead", "star")
            .Sparks(Palette.Cream, count: 8, reach: 210);
    }

    /// <summary>Its normal map needs a draw call of its own, so it keeps out of the other obstacles' order.</summary>
    static VisualSettings SpinningTop()
    {
        var look = Toy("Obstacles/spinningTop", CurvePlacement.ArtifactFlyToUi);
        look.normalMapTextures[ObjectColor.None] = [NormalMaps.Dome(share: new Vector2(0.82f, 0.76f))];
        look.specialSortingOrder = Looks.ObstaclesOrder + 1;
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
