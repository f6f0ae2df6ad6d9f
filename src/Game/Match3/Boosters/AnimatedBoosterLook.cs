using Engine;
using Engine.Animation;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The look of a booster whose skeleton has the animations "appear" and "idle".</summary>
static class AnimatedBoosterLook
{
    /// <param name="icons">Still pictures of it, for goals, spawners and gifts.</param>
    internal static VisualSettings Of(string skeleton, Dictionary<ObjectColor, List<Sprite>> icons) => new()
    {
        visualType = VisualType.Animation,
        skeletonDataAssets = [Resources.Load<SkeletonData>(skeleton)!],
        animations = [new() { [AnimationType.Appear] = "appear", [AnimationType.Idle] = "idle" }],
        sprites = icons,
        specialSortingOrder = Looks.BoostersOrder,
        tapTweener = CurvePlacement.ObjectTap,
        targetCollectible = TarvoDefaultTargetCollector.Small(),
    };
}
