using Engine;

namespace Quenlith.Scenery;

/// <summary>Swings about its pivot, as if in a light draught, also while the game is paused.</summary>
public sealed class Swaying : Component
{
    /// <summary>Degrees to each side.</summary>
    public float degrees = 2;

    /// <summary>Seconds for one full swing.</summary>
    public float period = 4;

    /// <summary>Its phase offset, in periods.</summary>
    public float phase;

    float rest;

    protected override void OnCreated() => rest = Transform.LocalAngle;

    protected override void OnFrame(float deltaTime)
    {
        var stroke = MathF.Tau * (float)(Time.RealNow / period + phase);
        Transform.LocalAngle = rest + degrees * (0.75f * MathF.Sin(stroke) + 0.25f * MathF.Sin(2.3f * stroke));
    }
}
