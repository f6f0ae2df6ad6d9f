using Engine;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>
/// Builds the start-up loader. Its canvas has no camera, so it is drawn over everything. The content build's SplashPacker places
/// the same room and title in the window's first picture.
/// </summary>
static class LoaderScene
{
    [SceneBuilder(ScenesNames.LoaderScene)]
    internal static void Build()
    {
        var screen = Roots.Add<LoaderScreen>(ScenesNames.LoaderScene);
        screen.animationDuration = 1;
        (var picture, screen.loadingLabel) = LoadingPicture.Add(screen);
        picture.FadingOut(screen, 0.6f).AddPicture("Title/title").Anchored(Anchor.Top).At(0, -330);
        screen.outlineMaterial = Labels.Outlined;
    }
}
