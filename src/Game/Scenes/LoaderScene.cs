using Quenlith.Kit;

namespace Quenlith;

/// <summary>The first thing to be seen. Its canvas has no camera and so covers everything, until it fades.</summary>
static class LoaderScene
{
    internal static void Build()
    {
        var screen = Roots.Add<LoaderScreen>(ScenesNames.LoaderScene);
        var picture = screen.AddPicture("Backgrounds/loading").Filling().CatchingTouches().FadingOut(screen, 0.6f);
        picture.AddBunting();
        picture.AddCat(-140, -72, 0.86f);
        picture.AddIvy(158, 371, 0.82f);
        picture.AddDust(-90, -140, 640, 900);
        picture.AddPicture("Title/title").HungAt(0.5f, 1).At(0, -330);
        screen.loadingLabel = LoadingPlate.Add(picture);
        screen.outlineMaterial = Lettering.Outlined;
    }
}
