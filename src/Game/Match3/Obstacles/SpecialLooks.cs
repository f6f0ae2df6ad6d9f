using Engine;
using Engine.Animation;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>What the looks of generators, boxes and toy rockets share. All their pictures lie in the folder "Specials".</summary>
static class SpecialLooks
{
    internal const int Order = 8;

    internal static Sprite Picture(string name) => Sprite.Named($"Specials/{name}");

    internal static SkeletonData Skeleton(string name) =>
        Resources.Load<SkeletonData>($"Skeletons/{name}") ?? throw new InvalidOperationException($"There is no skeleton '{name}'.");

    /// <summary>A kind that is drawn by the skeleton of this name, with its idle and hit animations for each health from 1 up.</summary>
    internal static VisualSettings Animated(string name, string icon, params (string Idle, string Hit)[] byHealth) => new()
    {
        visualType = VisualType.Animation,
        skeletonDataAssets = [Skeleton(name)],
        animations = [.. byHealth.Select(names => new Dictionary<AnimationType, string> { [AnimationType.Idle] = names.Idle, [AnimationType.Hit] = names.Hit })],
        sprites = Looks.ByHealth($"Specials/{icon}"),
        targetIcon = Picture(icon),
        specialSortingOrder = Order,
        tapTweener = CurvePlacement.ObjectTap,
        targetCollectible = TarvoDefaultTargetCollector.Small(),
    };
}
