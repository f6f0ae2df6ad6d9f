using Engine;
using Engine.Animation;
using Engine.Drawing;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Story covers as templates: the picture in its frame, with the title at the bottom. All parts stretch with the cover.</summary>
static class StoryCovers
{
    const float PlateHeight = 108;

    /// <summary>The frame's rim and its shadow lie outside the picture.</summary>
    const float FrameOverhang = 36;

    internal static UiCover Build(string name)
    {
        var picture = new SceneObject(name).Add<Image>();
        picture.Sprite = Sprite.Named($"Covers/{name}");
        picture.SetNativeSize();
        picture.catchesTouches = false;

        var plate = picture.AddFrame("Interface/plate", 0, 0).Pivoted(Anchor.Bottom).Rect();
        plate.AnchorMin = Anchor.BottomLeft;
        plate.AnchorMax = Anchor.BottomRight;
        plate.SizeDelta = new(0, PlateHeight);
        plate.At(0, 0).AddWhiteText($"story.{name}.title", TextSize.Body).ShrinkToFit(TextSize.Small).Stretched(10);
        picture.AddFrame("Interface/coverFrame", 0, 0).Stretched(-FrameOverhang);

        var cover = picture.Add<UiCover>();
        cover.isAnimatingIgnoreTimeScale = true;
        cover.coverAnimation = picture.Add<ClipPlayer>();
        cover.coverAnimation.isUnscaled = true;
        return cover;
    }
}
