using Engine.Drawing;

namespace Desktop.Gallery;

/// <summary>Panels of all sizes with the same corners, a row of tiles that ends in the middle of one, and images that fill.</summary>
static class SlicingScene
{
    internal static void Build()
    {
        var canvas = Set.AddCanvas(Set.AddCamera());
        Set.AddImage(canvas, "Interface/panel", 0, 600, 960, 500, DrawMode.Sliced);
        Set.AddImage(canvas, "Interface/buttonRaspberry", 0, 480, 520, 170, DrawMode.Sliced);
        Set.AddImage(canvas, "Interface/buttonGreen", -300, 700, 220, 170, DrawMode.Sliced);
        Set.AddImage(canvas, "Interface/buttonCream", 220, 700, 480, 170, DrawMode.Sliced);
        Set.AddImage(canvas, "Interface/panel", -400, 230, 100, 100, DrawMode.Sliced);
        Set.AddImage(canvas, "Interface/well", 100, 230, 800, 100, DrawMode.Sliced);

        Set.AddImage(canvas, "Pieces/clover", 0, 50, 7.5f * 128, 128, DrawMode.Tiled);

        for (var i = 0; i < 6; i++)
        {
            var disc = Set.AddImage(canvas, "Interface/movesDisc", (i - 2.5f) * 170, -160, 160, 160, DrawMode.Filled);
            disc.FillDirection = (FillDirection)i;
            disc.FillAmount = 0.7f;
        }

        for (var i = 0; i < 5; i++)
        {
            var disc = Set.AddImage(canvas, "Interface/movesDisc", (i - 2) * 190, -400, 180, 180, DrawMode.Filled);
            disc.FillDirection = FillDirection.Clockwise;
            disc.FillAmount = (i + 1) / 6f;
        }

        var wide = Set.AddImage(canvas, "Interface/heart", 0, -650, 800, 200);
        wide.KeepsAspect = true;
    }
}
