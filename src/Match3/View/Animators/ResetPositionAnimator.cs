using System.Numerics;
using Engine;
using Modules.Match3.LerpEase;

namespace Modules.Match3;

/// <summary>Brings its object back to the origin of its parent, slowing down, and then disables itself. Not used by the game.</summary>
public sealed class ResetPositionAnimator : Component
{
    const float Duration = 0.5f;

    static readonly Vector3 restPosition = new(0, 0, -1);

    /// <summary>Seconds since the start; negative during the delay.</summary>
    float time = Duration;

    Vector3 startPosition;

    public void Animate(float delay)
    {
        Enabled = true;
        time = -delay;
        startPosition = Transform.LocalPosition;
    }

    protected override void OnFrame(float deltaTime)
    {
        if (time >= Duration)
        {
            Enabled = false;
            return;
        }

        time = MathF.Min(time + deltaTime, Duration);
        if (time >= 0)
            Transform.LocalPosition = Vector3.Lerp(startPosition, restPosition, Cubic.EaseOut(time, 0, 1, Duration));
    }
}
