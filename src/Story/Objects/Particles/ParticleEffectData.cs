using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Particles;

namespace Modules.Story;

/// <summary>A particle effect as a file in content/particles describes it. Pairs are ranges from which each particle draws a value.</summary>
public sealed class ParticleEffectData
{
    /// <summary>Each particle takes one of these pictures.</summary>
    public List<string> sprites = [];

    /// <summary>Each particle takes one of these colours, written "#rrggbbaa"; without any, particles are white.</summary>
    public List<string> colors = [];

    /// <summary>Particles per second, for as long as the effect is shown.</summary>
    public float rate;

    /// <summary>Particles that appear at once when the effect is shown.</summary>
    public int burst;

    /// <summary>Width and height of the box in which particles appear.</summary>
    public float[] area = [0, 0];

    /// <summary>Degrees; 90 is up.</summary>
    public float direction = 90;

    public float spread = 360;
    public float gravity;
    public float[] life = [1, 1];
    public float[] size = [32, 32];
    public float[] speed = [100, 100];
    public float[] spin = [0, 0];

    /// <summary>How many times per second a particle flips, as a leaf does.</summary>
    public float[] flutter = [0, 0];

    /// <summary>Whether each particle points along its velocity, like rain.</summary>
    public bool alignsToVelocity;

    /// <summary>From 0 (normal blending) to 1 (additive).</summary>
    public float glow;

    /// <summary>Sets a particle system up to play the effect.</summary>
    public void ApplyTo(ParticleSystem system)
    {
        system.sprites = [.. sprites.Select(Sprite.Named)];
        system.colors = [.. colors.Select(text => Color.TryParseHtml(text, out var color) ? color : Color.White)];
        system.loops = rate > 0;
        system.rate = rate;
        system.bursts = burst > 0 ? [new Burst(0, burst)] : [];
        system.duration = burst > 0 ? life[^1] : 1;
        system.shape = EmitterShape.Box;
        system.shapeScale = new Vector3(area[0], area[^1], 0);
        system.direction = direction;
        system.spread = spread;
        system.gravity = gravity;
        system.life = (life[0], life[^1]);
        system.size = (size[0], size[^1]);
        system.speed = (speed[0], speed[^1]);
        system.spin = (spin[0], spin[^1]);
        system.angle = (0, spin[^1] == 0 ? 0 : 360);
        system.flutter = (flutter[0], flutter[^1]);
        system.alignsToVelocity = alignsToVelocity;
        system.Glow = glow;
        system.colorOverLife = new Gradient((0, Color.White.WithAlpha(0)), (0.15f, Color.White), (0.7f, Color.White), (1, Color.White.WithAlpha(0)));
    }
}
