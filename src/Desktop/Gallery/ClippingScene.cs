using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Desktop.Gallery;

/// <summary>
/// Above, pieces turn behind a tilted window and are cut off at its edges. Below, pieces fall through a cell that hides what
/// lies inside it, and come out from under its edge.
/// </summary>
static class ClippingScene
{
    [GallerySubject("Clipping", "Board/cellFrame")]
    internal static void Build()
    {
        GalleryKit.AddCamera();

        var window = new SceneObject("Window");
        window.Transform.LocalPosition = new Vector3(0, 450, 0);
        window.Transform.LocalAngle = 10;
        window.Add<ClipRectangle>().area = Rect.Around(Vector2.Zero, new Vector2(600, 300));
        var cloth = GalleryKit.AddSprite("Board/cellDark", 0, 0, 1, window.Transform);
        cloth.DrawMode = DrawMode.Tiled;
        cloth.Size = new Vector2(900, 900);
        for (var i = 0; i < 6; i++)
        {
            var piece = GalleryKit.AddSprite("Pieces/flower", (i - 2.5f) * 130, 0, 0, window.Transform);
            piece.Transform.LocalScale *= 1.5f;
            piece.Owner.Add<Motion>(motion =>
            {
                motion.reach = new Vector3(0, 150, 0);
                motion.turn = 90;
                motion.period = 3 + i;
            });
        }

        GalleryKit.AddSprite("Board/cellLight", 0, -300, 2);
        var spawner = new SceneObject("Spawner");
        spawner.Transform.LocalPosition = new Vector3(0, -300, 0);
        var clip = spawner.Add<ClipRectangle>();
        clip.area = Rect.Around(Vector2.Zero, new Vector2(128));
        clip.hidesInside = true;
        for (var i = 0; i < 3; i++)
            GalleryKit.AddSprite("Pieces/drop", 0, i * -90 + 40, -i, spawner.Transform).Owner
                .Add<Motion>(motion => motion.reach = new Vector3(i * 60, 60, 0));
    }
}
