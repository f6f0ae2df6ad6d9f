using Engine.Drawing;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>Panels of all sizes with the same corners, a row of tiles that ends in the middle of one, and images that fill.</summary>
static class SlicingScene
{
    [GallerySubject("Slicing", "Interface/buttonRaspberry")]
    internal static void Build()
    {
        var canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera());
        canvas.AddFrame("Interface/panel", 960, 500).At(0, 600);
        canvas.AddFrame("Interface/buttonRaspberry", 520, 170).At(0, 480);
        canvas.AddFrame("Interface/buttonGreen", 220, 170).At(-300, 700);
        canvas.AddFrame("Interface/buttonCream", 480, 170).At(220, 700);
        canvas.AddFrame("Interface/panel", 100, 100).At(-400, 230);
        canvas.AddFrame("Interface/well", 800, 100).At(100, 230);

        canvas.AddPicture("Pieces/clover").Sized(7.5f * 128, 128).At(0, 50).DrawMode = DrawMode.Tiled;

        for (var i = 0; i < 6; i++)
        {
            var disc = canvas.AddPicture("Interface/movesDisc").Sized(160, 160).At((i - 2.5f) * 170, -160);
            disc.DrawMode = DrawMode.Filled;
            disc.FillDirection = (FillDirection)i;
            disc.FillAmount = 0.7f;
        }

        for (var i = 0; i < 5; i++)
        {
            var disc = canvas.AddPicture("Interface/movesDisc").Sized(180, 180).At((i - 2) * 190, -400);
            disc.DrawMode = DrawMode.Filled;
            disc.FillDirection = FillDirection.Clockwise;
            disc.FillAmount = (i + 1) / 6f;
        }

        canvas.AddPicture("Interface/heart").Sized(800, 200).At(0, -650).KeepsAspect = true;
    }
}
