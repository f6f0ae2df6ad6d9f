using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Builds the dispenser, drawn for pieces that fall downwards, over whatever lies in its cell.</summary>
static class SpawnerViewTemplate
{
    public const string Path = "Match3/SpawnerView";

    /// <summary>The icons are shown this much larger than their nominal size, to fill the dispenser's window.</summary>
    const float IconZoom = 1.5f;

    /// <summary>The height of the window's centre above the cell's.</summary>
    const float WindowHeight = 4;

    static readonly float[] slotPlaces = [-16, 16];

    [ResourceBuilder(Path)]
    internal static SceneObject Build()
    {
        var root = new SceneObject("SpawnerView");
        var view = root.Add<SpawnerView>();
        view.spawnerAnimation = root.AddChild("dispenser").Add<SkeletonAnimator>();
        view.spawnerAnimation.Data = Resources.Load<SkeletonData>("Skeletons/dispenser");
        view.spawnerAnimation.Owner.GetOrAdd<SkeletonRenderer>().SortingLayerName = SortingLayerNames.BoardMask;
        view.idleAnimationName = "idle";
        view.spawnAnimationName = "spawn";
        view.tapAnimationName = "tap";

        var window = root.AddChild("window");
        window.Transform.LocalScale = new Vector3(IconZoom, IconZoom, 1);
        window.Transform.LocalPosition = Vector3.UnitY * WindowHeight;
        view.slotsRoot = window.AddChild("slots").Transform;
        view.protectionBackIcons = AddIcons(view.slotsRoot, "protectionBack", order: 1);
        view.objectIcons = AddIcons(view.slotsRoot, "object", order: 2);
        view.protectionIcons = AddIcons(view.slotsRoot, "protection", order: 3);
        return root;
    }

    static SpriteRenderer[] AddIcons(Transform slots, string name, int order) => Array.ConvertAll(slotPlaces, x =>
    {
        var icon = slots.Owner.AddChild(name).Add<SpriteRenderer>();
        icon.Transform.LocalPosition = new Vector3(x, 0, 0);
        icon.SortingLayerName = SortingLayerNames.BoardMask;
        icon.SortingOrder = order;
        return icon;
    });
}
