using System.Numerics;
using Engine;
using Engine.Animation;

namespace Modules.Match3;

/// <summary>
/// Pushes the view of a board object away from a blast and back. Its transform carries the object's effects. A rocket restarts the
/// push of many objects at every cell, so it is driven here and not by tweens; the component is enabled only meanwhile.
/// </summary>
public sealed class VisualAffectComponent : Component
{
    AnimationCurve ease = AnimationData.Linear;
    Vector3 start;
    Vector3 peak;
    float inDuration;
    float outDuration;
    float elapsed;

    /// <param name="length">The object's distance from the centre of the blast.</param>
    /// <param name="direction">The unit vector away from that centre.</param>
    public void Do(BlastWaveSettings waveSettings, float length, Vector3 direction)
    {
        var curves = Visuals.Library.Curves(waveSettings.curvePlacement);
        var pushes = waveSettings is { radius: > 0, distance: > 0 };
        peak = pushes ? curves.ScaleXCurve.Evaluate(length / waveSettings.radius) * waveSettings.distance * direction : Vector3.Zero;
        start = Transform.LocalPosition;
        ease = curves.PositionCurve;
        inDuration = waveSettings.inDuration;
        outDuration = waveSettings.outDuration;
        elapsed = 0;
        Enabled = true;
    }

    protected override void OnFrame(float deltaTime)
    {
        elapsed += deltaTime;
        if (elapsed < inDuration)
            Transform.LocalPosition = Vector3.Lerp(start, peak, ease.Evaluate(elapsed / inDuration));
        else if (elapsed < inDuration + outDuration)
            Transform.LocalPosition = peak * (1 - ease.Evaluate((elapsed - inDuration) / outDuration));
        else
            Enabled = false;
    }

    protected override void OnDisabled()
    {
        Enabled = false;
        Transform.LocalPosition = Vector3.Zero;
    }
}
