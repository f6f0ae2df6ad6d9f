/*
 * Splits one flight into separate colour, scale, position and rotation tweens, each of which may
 * be null, so a caller must cope with a missing one; only the colour tween takes no position
 * factor.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Tweens;

namespace Modules.Match3.Animations;

/// <summary>The host's tweens for a collected thing that flies to its goal slot.</summary>
public interface IFlyToUiObjectTween
{
    Tween? GetFlyColorTween(SpriteRenderer source, Color initialColor, CurvePlacement colorCurve);

    Tween? GetFlyToUiScaleTween(Transform transform, CurvePlacement scaleCurve, float positionFactor);

    Tween? GetFlyToUiPositionTween(
        Transform transform, Vector3 initialPosition, CurvePlacement positionCurve, Vector3 targetPosition, float positionFactor);

    Tween? GetFlyToUiRotationTween(Transform transform, CurvePlacement rotationCurve, float positionFactor);
}
