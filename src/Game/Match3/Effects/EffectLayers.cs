using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Particles;

namespace Quenlith.Match3;

/// <summary>The layers that most effects are made of. Sizes and reaches are in world units; a cell is 128.</summary>
static class EffectLayers
{
    /// <summary>Full for most of a particle's life, then fading.</summary>
    internal static Gradient FadeOut => new((0.55f, Color.White), (1, Color.White.WithAlpha(0)));

    internal static Gradient FadeInAndOut => new((0, Color.White.WithAlpha(0)), (0.35f, Color.White), (1, Color.White.WithAlpha(0)));

    /// <summary>Grows quickly from nothing and shrinks back.</summary>
    internal static AnimationCurve Twinkle => Curves.Swing((0, 0), (0.3f, 1), (1, 0));

    /// <summary>A soft light that flares and fades.</summary>
    internal static Effect Flash(this Effect effect, Color color, float size, float seconds = 0.25f) => effect.Layer("dot", color, flash =>
    {
        flash.bursts = [new Burst(0, 1)];
        flash.life = seconds;
        flash.size = size;
        flash.Glow = 0.8f;
        flash.sizeOverLife = Curves.Swing((0, 0.5f), (0.4f, 1));
        flash.colorOverLife = new Gradient((0.25f, Color.White), (1, Color.White.WithAlpha(0)));
    });

    /// <summary>A ring that widens and fades.</summary>
    internal static Effect Ring(this Effect effect, Color color, float size, float seconds = 0.32f) => effect.Layer("ring", color, ring =>
    {
        ring.bursts = [new Burst(0, 1)];
        ring.life = seconds;
        ring.size = size;
        ring.Glow = 0.5f;
        ring.sizeOverLife = Curves.Swing((0, 0.35f), (1, 1));
        ring.colorOverLife = new Gradient((0, Color.White.WithAlpha(0)), (0.2f, Color.White), (1, Color.White.WithAlpha(0)));
    });

    /// <summary>Twinkling sparks that fly out and come to a stop.</summary>
    internal static Effect Sparks(this Effect effect, Color color, int count, float reach, float seconds = 0.45f) =>
        effect.Layer("spark", color, sparks =>
        {
            // The speed falls to nothing along the life, which leaves a third of the way that it would have made.
            var speed = 3 * reach / seconds;
            sparks.bursts = [new Burst(0, count)];
            sparks.life = (0.75f * seconds, seconds);
            sparks.size = (42, 74);
            sparks.speed = (0.7f * speed, speed);
            sparks.speedOverLife = Curves.Swing((0, 1), (1, 0));
            sparks.sizeOverLife = Twinkle;
            sparks.Glow = 0.4f;
        });

    /// <summary>Tumbling bits that are thrown up and fall.</summary>
    internal static Effect Debris(this Effect effect, Color color, int count, params string[] pictures) => effect.Layer(pictures[0], color, bits =>
    {
        bits.sprites = [.. pictures.Select(picture => Sprite.Named($"Particles/{picture}"))];
        bits.colors = [color, color, Color.Lerp(color, Color.White, 0.3f)];
        bits.bursts = [new Burst(0, count)];
        bits.spread = 290;
        bits.life = (0.42f, 0.6f);
        bits.size = (38, 62);
        bits.speed = (320, 620);
        bits.speedOverLife = Curves.Swing((0, 1.3f), (0.5f, 0.6f));
        bits.gravity = 2000;
        bits.angle = (0, 360);
        bits.spin = (-420, 420);
        bits.sizeOverLife = Curves.Swing((0, 0.3f), (0.18f, 1), (0.5f, 0.9f), (1, 0));
    });

    /// <summary>Soft clouds that billow out.</summary>
    internal static Effect Puff(this Effect effect, Color color, int count, float size) => effect.Layer("smoke", color, clouds =>
    {
        clouds.bursts = [new Burst(0, count)];
        clouds.life = (0.3f, 0.45f);
        clouds.size = (0.7f * size, size);
        clouds.speed = (1.5f * size, 2.5f * size);
        clouds.speedOverLife = Curves.Swing((0, 1), (1, 0));
        clouds.angle = (0, 360);
        clouds.sizeOverLife = Curves.Swing((0, 0.4f), (1, 1));
        clouds.colorOverLife = FadeInAndOut;
    });

    /// <summary>Sparks that stay behind where the effect moves, one for each spacing, until it is stopped.</summary>
    internal static Effect Wake(this Effect effect, Color color, float spacing = 24) => effect.Layer("spark", color, sparks =>
    {
        sparks.loops = true;
        sparks.simulatesInWorld = true;
        sparks.distanceRate = 1 / spacing;
        sparks.shape = EmitterShape.Circle;
        sparks.shapeScale = new Vector3(64, 64, 0);
        sparks.life = (0.25f, 0.45f);
        sparks.size = (28, 60);
        sparks.speed = (10, 60);
        sparks.sizeOverLife = Twinkle;
        sparks.Glow = 0.4f;
    });
}
