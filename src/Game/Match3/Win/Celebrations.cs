/*
 * Attaches particle systems to a popup as child objects. AddParticles creates the child and fixes
 * its layer, drawing order and sprite; AddConfetti adds the paper look on top. The public helpers
 * then set emission and motion on the system they get back. Shots and star bursts fire once, while
 * rain and twinkles loop.
 */
using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Particles;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Confetti and stars for the popups of a win, drawn over them. Each plays when its object is switched on.</summary>
static class Celebrations
{
    static readonly Color rose = new(1, 0.45f, 0.64f);
    static readonly Color gold = new(1, 0.83f, 0.3f);
    static readonly Color cream = new(1, 0.96f, 0.86f);
    /// <summary>
    /// Must stay below rose, gold and cream: static fields are initialised in the order they are
    /// written, and above them it would copy unset colours.
    /// </summary>
    static readonly Color[] paper = [rose, gold, cream, new(0.4f, 0.8f, 1), new(0.55f, 0.88f, 0.42f), new(0.75f, 0.55f, 1)];

    /// <summary>Shots of confetti from both sides of the screen, at a height from the parent's centre.</summary>
    internal static void AddConfettiShots(this Component parent, float y, int count)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // Side is -1 for the left edge and 1 for the right, measured from the parent's centre.
            var shot = AddConfetti(parent, side * Screen.Width / 2f, y);
            // The second burst is half of the first, rounded down: a count of 25 gives 25 and then
            // 12.
            shot.bursts = [new Burst(0, count), new Burst(0.12f, count / 2)];
            // Angles run anticlockwise with 90 pointing up, so the left shot goes to 62 and the
            // right one to 118, both leaning inwards.
            shot.direction = 90 + side * 28;
            shot.spread = 46;
            shot.speed = (900, 2700);
            shot.speedOverLife = AnimationCurve.Smooth((0, 1), (0.5f, 0.35f), (1, 0.3f));
            shot.gravity = 1700;
            shot.life = (1.1f, 2.4f);
        }
    }

    /// <summary>A thin rain of confetti that goes on, from a height above the parent's centre.</summary>
    internal static void AddConfettiRain(this Component parent, float y)
    {
        var rain = AddConfetti(parent, 0, y);
        rain.loops = true;
        // At 9 a second and 3 to 5 seconds of life, about 36 pieces are in the air at once.
        rain.rate = 9;
        rain.shape = EmitterShape.Box;
        // With no height, the box is a line across the full screen width.
        rain.shapeScale = new Vector3(Screen.Width, 0, 0);
        rain.direction = -90;
        rain.spread = 30;
        rain.speed = (220, 380);
        rain.life = (3, 5);
    }

    internal static void AddStarBurst(this Component parent)
    {
        var stars = AddParticles(parent, "star", 0, 0);
        stars.bursts = [new Burst(0, 14)];
        stars.colors = [gold, cream, rose];
        stars.speed = (700, 1300);
        // Stars leave at 1.4 times their drawn speed and have slowed to a tenth of it by 60% of
        // their life.
        stars.speedOverLife = AnimationCurve.Smooth((0, 1.4f), (0.6f, 0.1f));
        stars.life = (0.7f, 1.1f);
        stars.size = (50, 100);
        stars.spin = (-160, 160);
        stars.sizeOverLife = AnimationCurve.Smooth((0, 0.2f), (0.2f, 1.1f), (0.6f, 1), (1, 0));
    }

    /// <summary>Sparks that keep lighting up and going out within an area.</summary>
    internal static void AddTwinkles(this Component parent, float width, float height)
    {
        var sparks = AddParticles(parent, "spark", 0, 0);
        sparks.loops = true;
        sparks.rate = 7;
        sparks.shape = EmitterShape.Box;
        sparks.shapeScale = new Vector3(width, height, 0);
        sparks.speed = (5, 30);
        sparks.life = (0.5f, 0.9f);
        sparks.size = (40, 96);
        // Size begins and ends at 0, so sparks never pop in or out.
        sparks.sizeOverLife = AnimationCurve.Smooth((0, 0), (0.4f, 1), (1, 0));
    }

    static ParticleSystem AddConfetti(Component parent, float x, float y)
    {
        var confetti = AddParticles(parent, "confetti", x, y);
        // Copies the colours, so a change to one system's list leaves the shared palette as it is.
        confetti.colors = [.. paper];
        confetti.size = (30, 54);
        confetti.angle = (0, 360);
        confetti.spin = (-200, 200);
        confetti.flutter = (0.6f, 1.8f);
        // Only the alpha changes, and only in the last 30% of life, so the paper fades out instead
        // of vanishing.
        confetti.colorOverLife = new Gradient((0.7f, Color.White), (1, Color.White.WithAlpha(0)));
        return confetti;
    }

    /// <summary>
    /// The sprite name serves twice, as the child's name and as the picture under "Particles/".
    /// </summary>
    static ParticleSystem AddParticles(Component parent, string sprite, float x, float y)
    {
        var particles = parent.Owner.AddChild(sprite).Add<ParticleSystem>();
        particles.Owner.Layer = DefaultTargetCollector.InterfaceLayer;
        particles.Transform.LocalPosition = new Vector3(x, y, 0);
        particles.SortingLayerName = ScreenOrder.Layer;
        particles.SortingOrder = ScreenOrder.Celebration;
        particles.sprites = [Sprite.Named($"Particles/{sprite}")];
        return particles;
    }
}
