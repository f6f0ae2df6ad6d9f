using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Match3.Animations;

/// <summary>The host's tween for the end of a colour ball's effect.</summary>
public interface IColorBallEndTween
{
    Tween? GetColorBallScaleTween(Transform transform, Vector3 initialScale, CurvePlacement swapCurve);
}
