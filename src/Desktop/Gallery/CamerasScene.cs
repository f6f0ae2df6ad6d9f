/*
 * Renders in two steps that share one texture. The stage camera sees just the hearts' layer and
 * draws into the texture; a second camera shows a canvas with three images of it, each with its
 * own material. The layers keep the two apart.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>A perspective camera draws three rows of hearts into a texture; the screen shows it sharp, grey, and blurred.</summary>
static class CamerasScene
{
    const int StageLayer = 9;

    [GallerySubject("Cameras", "Backgrounds/menu")]
    internal static void Build()
    {
        var stage = GalleryKit.AddCamera();
        stage.isPerspective = true;
        stage.Transform.LocalPosition = new Vector3(0, 0, -500);
        stage.layers = 1u << StageLayer;
        stage.order = -1;
        stage.target = new RenderTexture(1080, 600);
        // Rows at depths 0, 300 and 600 are 500, 800 and 1100 away from the camera, so they shrink
        // towards the back.
        for (var z = 0; z < 3; z++)
            for (var x = -3; x <= 3; x++)
                GalleryKit.AddSprite("Pieces/heart", x * 130, z * 60 - 100, z * 300).Owner.Layer = StageLayer;

        var canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera());
        // The mask 1 is layer 0 alone, which keeps the hearts of layer 9 from being drawn straight
        // to the screen.
        canvas.Camera!.layers = 1;
        var picture = new Sprite(stage.target);
        for (var i = 0; i < 3; i++)
        {
            // Heights 620, 0 and -620 leave a gap of 20 between pictures 600 high.
            var image = canvas.AddArea("picture", Color.White).Sized(1080, 600).At(0, (1 - i) * 620);
            image.Sprite = picture;
            image.Material = i switch { 1 => new Material("Grey"), 2 => new Material("Blur"), _ => null };
            if (i == 2)
                image.Material!.Values.Set("_BlurDirection", Vector2.UnitX);
        }
    }
}
