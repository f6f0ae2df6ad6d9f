using Engine;
using Engine.Drawing;

namespace Quenlith.Scenery;

/// <summary>Light that clouds pass before: it is never quite the same, and never gone.</summary>
public sealed class Glimmering : Component
{
    /// <summary>Seconds from one cloud to the next.</summary>
    public float period = 9;

    Image light = null!;
    float brightness;

    protected override void OnCreated()
    {
        light = Get<Image>();
        brightness = light.Alpha;
    }

    protected override void OnFrame(float deltaTime)
    {
        var turn = MathF.Tau * (float)(Time.RealNow / period);
        light.Alpha = brightness * (0.7f + 0.2f * MathF.Sin(turn) + 0.1f * MathF.Sin(2.7f * turn));
    }
}
