using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The toys that have to be brought down to an exit: a spinning top, and a drum that covers four cells.</summary>
static class ArtifactLooks
{
    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ObjectType.Artifact, () => Toy("Obstacles/spinningTop"));
        Looks.Register(ObjectType.BigArtifact, () => Toy("Obstacles/drum"));
    }

    static VisualSettings Toy(string picture) => new()
    {
        sprites = Looks.ByHealth(picture),
        specialSortingOrder = 0,
        tapTweener = CurvePlacement.ObjectTap,
        targetCollectible = TarvoDefaultTargetCollector.Big(),
    };
}
