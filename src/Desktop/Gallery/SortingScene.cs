using Engine.Drawing;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>
/// Three groups that overlap to the right and downwards, each piece in front of the one before: by sorting layer, by order
/// within a layer, and by z. The pieces were made in the opposite order. A panel of a canvas lies between two hearts.
/// </summary>
static class SortingScene
{
    static readonly string[] pieces = ["star", "clover", "heart", "drop", "flower"];

    [GallerySubject("Sorting", "Pieces/heart")]
    internal static void Build()
    {
        var camera = GalleryKit.AddCamera();
        string[] layers = ["Background", "Default", "Protections", "Objects", "ObjectProtections"];
        for (var i = 4; i >= 0; i--)
        {
            AddPiece(i, 640, 0).SortingLayerName = layers[i];
            AddPiece(i, 240, 0).SortingOrder = i - 2;
            AddPiece(i, -160, -i);
        }

        GalleryKit.AddSprite("Pieces/heart", -140, -640).SortingOrder = 0;
        GalleryKit.AddSprite("Pieces/heart", 140, -640).SortingOrder = 2;
        GalleryKit.AddCanvas(camera, order: 1).AddFrame("Interface/panel", 300, 260).At(0, -640);
    }

    static SpriteRenderer AddPiece(int index, float y, float z)
    {
        var piece = GalleryKit.AddSprite($"Pieces/{pieces[index]}", (index - 2) * 90, y - (index - 2) * 40, z);
        piece.Transform.LocalScale *= 1.6f;
        return piece;
    }
}
