using Engine;

namespace Quenlith.Scenery;

/// <summary>Turns to and fro about its pivot, as things do in a light draught. It doesn't care for a pause of the game.</summary>
public sealed class Swaying : Component
{
    /// <summary>Degrees to each side.</summary>
    public float degrees = 2;

    /// <summary>Seconds for one stroke to both sides.</summary>
    public float period = 4;

    /// <summary>How far it is ahead of others, in strokes.</summary>
    public float phase;

    float rest;

    protected override void OnCreated() => rest = Transform.LocalAngle;

    protected override void OnFrame(float deltaTime)
    {
        var stroke = MathF.Tau * (float)(Time.RealNow / period + phase);
        Transform.LocalAngle = rest + degrees * (0.75f * MathF.Sin(stroke) + 0.25f * MathF.Sin(2.3f * stroke));
    }
}
