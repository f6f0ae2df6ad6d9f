using Engine;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>The first thing to be seen. Its canvas has no camera and so covers everything, until it fades.</summary>
static class LoaderScene
{
    [SceneBuilder(ScenesNames.LoaderScene)]
    internal static void Build()
    {
        var screen = Roots.Add<LoaderScreen>(ScenesNames.LoaderScene);
        screen.animationDuration = 2;
        (var picture, screen.loadingLabel) = LoadingPicture.Add(screen);
        picture.FadingOut(screen, 0.6f).AddPicture("Title/title").Anchored(Anchor.Top).At(0, -330);
        screen.outlineMaterial = Labels.Outlined;
    }
}
