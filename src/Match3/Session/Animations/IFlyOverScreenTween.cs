using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Match3.Animations;

/// <summary>The host's tweens for a part of a big object that flies over the screen.</summary>
public interface IFlyOverScreenTween
{
    Tween? GetFlyOverScreenScaleTween(Transform transform, CurvePlacement startCurve, CurvePlacement finishCurve);

    Tween? GetFlyOverScreenPositionTween(Transform transform, CurvePlacement startCurve, CurvePlacement finishCurve, Vector3 signs);
}
