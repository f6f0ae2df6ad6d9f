using Engine;

namespace Modules.Match3;

/// <summary>Collects a thing at once. The game derives the collector that flies it.</summary>
public class DefaultTargetCollector : ITargetCollectible
{
    /// <summary>The render layer of the board's camera.</summary>
    public const int BoardLayer = 0;

    /// <summary>The render layer of the interface's camera, which draws things in flight.</summary>
    public const int InterfaceLayer = 5;

    /// <summary>The thing in flight, if its object has one.</summary>
    protected ITarget? iTarget;

    public virtual void Initialize(float minBoardObjectPositionX, float boardObjectsLength, MoveModule? moveModule) { }

    public virtual void TargetCollect(
        SceneObject target, CurvePlacement curvePlacement, Action callback, float zOrderShift, ref float delayToMove)
    {
        PrepareForTargetCollect(target, ref callback);
        callback();
    }

    public virtual ITargetCollectible Clone() => new DefaultTargetCollector();

    /// <summary>Lifts the thing above the board, and appends the step that lowers it again to the callback.</summary>
    protected void PrepareForTargetCollect(SceneObject target, ref Action callback)
    {
        iTarget = target.Find<ITarget>();
        iTarget?.CreateTargetFlyEffect();
        target.SetLayerWithChildren(InterfaceLayer);
        callback += () => target.SetLayerWithChildren(BoardLayer);
        iTarget?.ChangeSortingLayerToUpper();
    }

    protected static void ChangeMoveModuleTargetCollectionAnimationState(MoveModule? moveModule, bool isEnabled) =>
        moveModule?.IsTargetCollectAnimationEnabled = isEnabled;
}
