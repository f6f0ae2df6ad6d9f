using System.Numerics;
using Engine;
using Engine.Particles;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The effects of teleports. They stand on the portal, whose upper side faces its cell.</summary>
static class TeleportEffects
{
    const float PortalWidth = 96;

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        library.fxs[FxType.PortalInShineIdle] = Motes("PortalInShineIdle", Palette.Sky, direction: -90);
        library.fxs[FxType.PortalOutShineIdle] = Motes("PortalOutShineIdle", Palette.Gold, direction: 90);
        library.fxs[FxType.PortalShineTransfer] = new Effect("PortalShineTransfer")
            .Flash(Palette.Cream.WithAlpha(0.45f), size: 170)
            .Sparks(Palette.Cream, count: 4, reach: 70, seconds: 0.35f)
            .With(sparks =>
            {
                // Small and fanned out, or they merge into a white patch on the piece that passes.
                AlongPortal(sparks, direction: 90, spread: 170);
                sparks.size = (24, 40);
            });
    }

    /// <summary>Small lights that drift the way in which objects pass.</summary>
    static SceneObject Motes(string name, Color color, float direction)
    {
        SceneObject effect = new Effect(name).Layer("spark", color.Lighter(), motes =>
        {
            AlongPortal(motes, direction, spread: 0);
            motes.loops = true;
            motes.duration = 1;
            motes.rate = 4;
            motes.life = (0.7f, 1);
            motes.size = (22, 40);
            motes.speed = (25, 45);
            motes.sizeOverLife = EffectLayers.Twinkle;
            motes.Glow = 0.4f;
        });
        effect.Add<ParticleRotator>().rotatedSystems.Add(effect.Get<ParticleSystem>());
        return effect;
    }

    static void AlongPortal(ParticleSystem particles, float direction, float spread)
    {
        particles.shape = EmitterShape.Box;
        particles.shapeScale = new Vector3(PortalWidth, 16, 0);
        particles.direction = direction;
        particles.spread = spread;
    }
}
