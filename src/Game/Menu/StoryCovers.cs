using Engine;
using Engine.Animation;
using Engine.Drawing;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>
/// Covers of stories as templates: the picture with the title at its foot. Whoever shows one gives it its size and a frame.
/// </summary>
static class StoryCovers
{
    const float Width = 480;
    const float Height = 640;
    const float PlateHeight = 116;

    internal static UiCover Build(string name)
    {
        var picture = new SceneObject(name).Add<Image>().Sized(Width, Height);
        picture.Sprite = Sprite.Named($"Covers/{name}");
        picture.catchesTouches = false;

        var plate = AtFoot(picture.AddFrame("Interface/plate", Width, PlateHeight));
        var title = AtFoot(picture.AddWhiteText($"story.{name}.title", TextSize.Body).ShrinkToFit(18).Sized(Width, PlateHeight));
        title.Margins = new Border(16, 6, 16, 6);

        var cover = picture.Add<UiCover>();
        cover.isAnimatingIgnoreTimeScale = true;
        cover.coverAnimation = picture.Add<ClipPlayer>();
        cover.coverAnimation.isUnscaled = true;
        cover.animatedObjects = [plate.Owner, title.Owner];
        return cover;
    }

    static T AtFoot<T>(T part) where T : Component => part.Anchored(Anchor.Bottom).Pivoted(Anchor.Bottom).At(0, 0);
}
