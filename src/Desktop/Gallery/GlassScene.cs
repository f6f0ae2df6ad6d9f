/*
 * Builds a still backdrop, a grid of swinging pieces, and a canvas above them whose tinted area
 * uses the blurring material. The frame is added to the canvas after the glass and has no such
 * material, so it stays sharp.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>Pieces move behind a glass pane, where they are seen blurred. On the glass stands a sharp panel.</summary>
static class GlassScene
{
    [GallerySubject("Glass", "Interface/gem")]
    internal static void Build()
    {
        var camera = GalleryKit.AddCamera();
        var background = GalleryKit.AddSprite("Backgrounds/menu", 0, 0, 10);
        background.SortingLayerName = "Background";
        string[] pieces = ["star", "clover", "heart", "drop", "flower", "button", "moon"];
        for (var i = 0; i < 21; i++)
        {
            // Three columns and seven rows around the centre: piece 20 sits at x = (2 - 1) * 300 =
            // 300, y = (6 - 3) * 250 = 750.
            var piece = GalleryKit.AddSprite($"Pieces/{pieces[i % 7]}", (i % 3 - 1) * 300, (i / 3 - 3) * 250);
            piece.Transform.LocalScale *= 1.5f;
            piece.Owner.Add<Motion>(motion =>
            {
                motion.reach = new Vector3(150, 0, 0);
                // Periods run from 2 to 6 seconds, so neighbours drift out of step.
                motion.period = 2 + i % 5;
            });
        }

        var glass = new Material("Backdrop");
        glass.Values.Set("_Size", 20f);
        glass.Values.Set("_MultiplyColor", new Color(0.8f, 0.7f, 0.75f));
        var canvas = GalleryKit.AddCanvas(camera, "UI", 51);
        canvas.AddArea("glass", Color.White).Sized(1080, 1300).At(0, -200).Material = glass;
        canvas.AddFrame("Interface/popupFrame", 700, 700).At(0, -200);
    }
}
