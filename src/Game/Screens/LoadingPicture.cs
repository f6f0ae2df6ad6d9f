using Engine;
using Engine.Drawing;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>The sewing room in the morning, which is seen while the game starts.</summary>
static class LoadingPicture
{
    /// <summary>Preloads its largest textures during the first frames.</summary>
    internal static void QueuePreload() => (_, _) = (Sprite.Named("Interface/plate"), Sprite.Named("Backgrounds/loading"));

    /// <summary>Adds the picture and the label to type into. The label's text does not shift as dots are appended.</summary>
    internal static (Image Picture, Label Label) Add(Component cover)
    {
        var picture = cover.AddPicture("Backgrounds/loading").Stretched().CatchingTouches();
        picture.AddBunting();
        picture.AddCat(-140, -72, 0.86f);
        picture.AddIvy(158, 371, 0.82f, isYoung: true);
        picture.AddDust(-90, -140, 640, 900);
        var plate = picture.AddFrame("Interface/plate", 420, 116).Anchored(Anchor.Bottom).At(0, 210);
        return (picture, plate.AddWhiteText("", TextSize.Large).Aligned(TextAlignment.Left).Sized(300, 80).At(8, 4));
    }
}
