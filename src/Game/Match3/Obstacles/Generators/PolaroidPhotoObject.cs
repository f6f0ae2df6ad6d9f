using Engine;
using Engine.Animation;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>A photo slides out of its polaroid and flies to the goal panel. The turn waits for it.</summary>
public sealed class PolaroidPhotoObject : Component
{
    const float PolaroidPhotoZ = -5;

    public BoardObject photoBoardObject = null!;

    Board? board;
    Transform? flyEffectBone;

    static PolaroidPhotoVisualSettings Look => Visuals.Library.PolaroidPhotoVisualSettings!;

    VisualComponent View => photoBoardObject.VisualComponent;

    protected override void OnCreated()
    {
        board = Owner.FindInParents<Board>();
        board?.LockBoardDamaging(photoBoardObject);
    }

    /// <summary>Only now does the object know its kind, without which no goal would take it.</summary>
    protected override void OnStarted()
    {
        if (board is null)
            return;

        Transform.Position = Transform.Position with { Z = PolaroidPhotoZ };
        photoBoardObject.CustomCreateCustomFlyParticle = CreateFlyEffect;
        foreach (var renderer in View.ComponentMeshes)
        {
            renderer.SortingLayer = Look.SortingLayerId;
            renderer.SortingOrder = Look.SortingOrder;
        }

        if (Look.VisualType == VisualType.Sprite)
        {
            View.Sprite.Sprite = Look.PhotoSprite;
            FlyToTargets();
        }
        else
        {
            SlideOut(View.MainAnimation);
        }
    }

    protected override void OnDestroyed() => photoBoardObject.CustomCreateCustomFlyParticle = null;

    void SlideOut(SkeletonAnimator skeletonAnimation)
    {
        skeletonAnimation.Data = Look.PhotoAnimation;
        skeletonAnimation.Skeleton.SetSkin(Look.PhotoSkinName ?? BigObjectPartObject.DefaultSkinName);
        skeletonAnimation.Tracks.Play(0, Look.SpawnAnimation, loops: false);
        skeletonAnimation.Tracks.Queue(0, Look.FlyAnimation, loops: true);
        skeletonAnimation.Completed += track =>
        {
            if (track.Name == Look.SpawnAnimation)
                FlyToTargets();
        };
        flyEffectBone = View.GetBone(Look.FlyEffectBoneName)?.Transform;
    }

    void FlyToTargets()
    {
        board!.TargetManager.FlyBoardObjectToTargets(photoBoardObject, Look.FlyToUiCurve);
        board.UnlockBoardDamaging(photoBoardObject);
    }

    SceneObject? CreateFlyEffect()
    {
        var carrier = flyEffectBone ?? Transform;
        return Visuals.Library[FxType.PolaroidSparkles, carrier, carrier.Position];
    }
}
