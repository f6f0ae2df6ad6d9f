using Engine;

namespace Modules.Match3;

/// <summary>The flight of one collected thing to its goal slot.</summary>
public interface ITargetCollectible
{
    /// <summary>Sets the world x of a row's leftmost cell and the distance to its rightmost, which is 0 for a single column.</summary>
    void Initialize(float minBoardObjectPositionX, float boardObjectsLength, MoveModule? moveModule);

    /// <summary>
    /// Flies the target and calls back exactly once, also when it cannot fly: the turn waits for that.
    /// <paramref name="delayToMove"/> is the start delay that all flights share; a flight raises it to stagger later ones.
    /// </summary>
    void TargetCollect(SceneObject target, CurvePlacement curvePlacement, Action callback, float zOrderShift, ref float delayToMove);

    ITargetCollectible Clone();
}
