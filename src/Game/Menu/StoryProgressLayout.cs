using Engine;
using Engine.Drawing;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Builds the bar that shows how much of a story has been read.</summary>
static class StoryProgressLayout
{
    /// <summary>Returns the fill image and the reward star at the bar's end.</summary>
    internal static (Image Fill, Image Goal) AddStoryProgress(this Component parent, float width)
    {
        const float Rim = 20;
        var bar = parent.AddFrame("Story/starBar", width, 56).At(-15, 0);
        var fill = bar.AddPicture("Story/starBarFill");
        fill.Sized(width - Rim, fill.Rect().Size.Y).DrawMode = DrawMode.Filled;
        return (fill, bar.AddPicture("Interface/star").Sized(100, 100).Anchored(Anchor.Right).At(-10, 4));
    }
}
