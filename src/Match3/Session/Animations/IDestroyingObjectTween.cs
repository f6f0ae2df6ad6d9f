using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Tweens;

namespace Modules.Match3.Animations;

/// <summary>The host's tweens for an object that is destroyed or flies into a new booster.</summary>
public interface IDestroyingObjectTween
{
    Tween? GetDestroyColorTween(SpriteRenderer source, Color initialColor, CurvePlacement colorCurve);

    Tween? GetDestroyScaleTween(Transform transform, Vector3 initialScale, CurvePlacement swapCurve);

    Tween? GetDestroyPositionTween(Transform transform, Vector3 initialPosition, CurvePlacement positionCurve, Vector3 targetPosition);
}
