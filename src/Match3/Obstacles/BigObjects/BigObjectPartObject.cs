using Engine;
using Engine.Animation;
using Engine.Drawing;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Draws one part of a big object, as a sprite or a skeleton. Knocked off, it counts for the goal of the object's kind.</summary>
public sealed class BigObjectPartObject : Component, ITarget
{
    public const string DefaultSkinName = "default";

    const int DefaultSortingOrder = 1;

    public SpriteRenderer? sprite;
    public SkeletonAnimator? mainAnimation;
    public MoveModule? moveModule;
    public IVisualSorter? visualSorter;
    public ITargetCollectible? targetCollectible;

    ObjectType objectType;

    public SpriteRenderer? SpriteRenderer => sprite;
    public SkeletonAnimator? SkeletonAnimation => mainAnimation;
    public MoveModule? MoveModule => moveModule;

    public void Init(Sprite? partSprite, SkeletonData? skeletonDataAsset, ObjectColor color, ObjectType objectType)
    {
        this.objectType = objectType;
        ChangeVisual(partSprite, skeletonDataAsset, color);
    }

    /// <summary>Sets the sprite and the skeleton; a null argument is skipped.</summary>
    public void ChangeVisual(Sprite? partSprite, SkeletonData? skeletonDataAsset, ObjectColor color)
    {
        if (partSprite is not null)
            ChangeSprite(partSprite);
        if (skeletonDataAsset is not null)
            ChangeAnimation(skeletonDataAsset, color);
    }

    public void ChangeSprite(Sprite partSprite) => sprite?.Sprite = partSprite;

    public void ChangeAnimation(SkeletonData skeletonDataAsset, ObjectColor objectColor)
    {
        if (mainAnimation is null)
            return;

        mainAnimation.Data = skeletonDataAsset;
        mainAnimation.Skeleton.SetSkin(objectColor == ObjectColor.None ? DefaultSkinName : ColorModule.GetColorString(objectColor));
        mainAnimation.Apply();
    }

    public void SetAnimation(string animationName, bool loop)
    {
        if (mainAnimation is { Data: not null })
            mainAnimation.Tracks.Play(0, animationName, loop);
    }

    public void SetSortingLayer(string sortingLayer, int? sortingOrder = null) =>
        ChangeSortingLayer(Visuals.Library.GetSortingLayerId(sortingLayer), sortingOrder ?? DefaultSortingOrder);

    public void ChangeSortingLayer(int layerId, int sortingOrder)
    {
        foreach (var renderer in (ReadOnlySpan<Renderer?>)[sprite, mainAnimation?.Find<SkeletonRenderer>()])
        {
            renderer?.SortingLayer = layerId;
            renderer?.SortingOrder = sortingOrder;
        }
    }

    public ITargetCollectible? GetTargetCollectible() => targetCollectible;

    public bool IsTarget(TargetData? baseTargetData) => baseTargetData is ObjectTargetData goal && goal.ObjectType == objectType;

    public void CreateTargetFlyEffect() { }

    public void ChangeSortingLayerToUpper()
    {
        if (visualSorter is not null)
            SetSortingLayer(visualSorter.GetUpperSortingLayerName());
    }
}
