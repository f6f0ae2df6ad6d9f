using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Quenlith.Scenery;

/// <summary>A mote of dust: it lights up, floats a short way and goes out, again and again.</summary>
public sealed class Drifting : Component
{
    /// <summary>The offset from its start position to where it fades out.</summary>
    public Vector2 travel;

    /// <summary>Seconds for one drift.</summary>
    public float period = 10;

    /// <summary>Its phase offset, in periods.</summary>
    public float phase;

    Image image = null!;
    Vector2 start;
    float brightness;

    protected override void OnCreated()
    {
        image = Get<Image>();
        start = image.RectTransform.AnchoredPosition;
        brightness = image.Alpha;
    }

    protected override void OnFrame(float deltaTime)
    {
        var share = (float)((Time.RealNow / period + phase) % 1);
        var sideways = 14 * MathF.Sin(3 * MathF.Tau * share);
        image.RectTransform.AnchoredPosition = start + travel * share + new Vector2(sideways, 0);
        image.Alpha = brightness * MathF.Sin(MathF.PI * share);
    }
}
