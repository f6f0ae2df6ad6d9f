using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Match3;

/// <summary>Pushes the view of a board object away from a blast and back. Its transform carries the object's effects.</summary>
public sealed class VisualAffectComponent : Component
{
    /// <param name="length">The object's distance from the centre of the blast.</param>
    /// <param name="direction">The unit vector away from that centre.</param>
    public void Do(BlastWaveSettings waveSettings, float length, Vector3 direction)
    {
        Tween.KillByTarget(Transform);
        var curves = Visuals.Library.Curves(waveSettings.curvePlacement);
        var pushes = waveSettings is { radius: > 0, distance: > 0 };
        var offset = pushes ? curves.ScaleXCurve.Evaluate(length / waveSettings.radius) * waveSettings.distance * direction : Vector3.Zero;

        this.Registered(new Sequence()
            .Append(Transform.LocalMoveTo(offset, waveSettings.inDuration).Ease(curves.PositionCurve))
            .Append(Transform.LocalMoveTo(Vector3.Zero, waveSettings.outDuration).Ease(curves.PositionCurve))
            .WithTarget(Transform));
    }

    protected override void OnDisabled()
    {
        Tween.KillByTarget(Transform);
        Transform.LocalPosition = Vector3.Zero;
    }
}
