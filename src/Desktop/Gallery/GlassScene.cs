using System.Numerics;
using Engine.Drawing;

namespace Desktop.Gallery;

/// <summary>Pieces move behind a glass pane, where they are seen blurred. On the glass stands a sharp panel.</summary>
static class GlassScene
{
    internal static void Build()
    {
        var camera = Set.AddCamera();
        var background = Set.AddSprite("Backgrounds/menu", 0, 0, 10);
        background.SortingLayerName = "Background";
        string[] pieces = ["star", "clover", "heart", "drop", "flower", "button", "moon"];
        for (var i = 0; i < 21; i++)
        {
            var piece = Set.AddSprite($"Pieces/{pieces[i % 7]}", (i % 3 - 1) * 300, (i / 3 - 3) * 250);
            piece.Transform.LocalScale *= 1.5f;
            piece.Owner.Add<Motion>(motion => (motion.reach, motion.period) = (new Vector3(150, 0, 0), 2 + i % 5));
        }

        var glass = new Material("Backdrop");
        glass.Values.Set("_Size", 20f);
        glass.Values.Set("_MultiplyColor", new Engine.Color(0.8f, 0.7f, 0.75f));
        var canvas = Set.AddCanvas(camera, "UI", 51);
        Set.AddImage(canvas, null, 0, -200, 1080, 1300).Material = glass;
        Set.AddImage(canvas, "Interface/popupFrame", 0, -200, 700, 700, DrawMode.Sliced);
    }
}
