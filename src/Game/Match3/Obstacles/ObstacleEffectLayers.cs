using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Particles;

namespace Quenlith.Match3;

/// <summary>The layers that the effects of broken obstacles have in common.</summary>
static class ObstacleEffectLayers
{
    /// <summary>Debris that starts all over the cell.</summary>
    internal static Effect Scatter(this Effect effect, Color color, int count, string picture) => effect.Debris(color, count, picture).With(bits =>
    {
        bits.shape = EmitterShape.Box;
        bits.shapeScale = new Vector3(80, 80, 0);
        bits.life = (0.5f, 0.7f);
    });

    /// <summary>Light things that are thrown out and then flutter down.</summary>
    internal static Effect Drift(this Effect effect, Color color, int count, string picture) => effect.Scatter(color, count, picture).With(bits =>
    {
        bits.life = (0.7f, 1);
        bits.size = (46, 70);
        bits.speed = (240, 420);
        bits.speedOverLife = Curves.Swing((0, 1.3f), (0.4f, 0.25f));
        bits.gravity = 700;
        bits.spin = (-160, 160);
        bits.flutter = (0.4f, 1);
    });

    /// <summary>The obstacle's own picture, which swells and fades where the obstacle was.</summary>
    internal static Effect Burst(this Effect effect, string picture, float size = 128) => effect.Layer("dot", Color.White, ghost =>
    {
        ghost.sprites = [Sprite.Named(picture)];
        ghost.bursts = [new Burst(0, 1)];
        ghost.life = 0.22f;
        ghost.size = size;
        ghost.sizeOverLife = Curves.Swing((0, 1), (1, 1.35f));
        ghost.colorOverLife = new Gradient((0.2f, Color.White), (1, Color.White.WithAlpha(0)));
    });

    /// <summary>The obstacle's own picture, which is knocked up and tumbles away.</summary>
    internal static Effect Topple(this Effect effect, string picture) => effect.Burst(picture).With(ghost =>
    {
        ghost.life = 0.55f;
        ghost.speed = 560;
        ghost.spread = 50;
        ghost.gravity = 2800;
        ghost.spin = (200, 320);
        ghost.sizeOverLife = Curves.Swing((0, 1), (0.3f, 1.15f), (1, 0.6f));
        ghost.colorOverLife = EffectLayers.FadeOut;
    });
}
