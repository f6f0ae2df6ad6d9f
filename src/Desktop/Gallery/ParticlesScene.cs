/*
 * Places five effects on the screen, each built by its own method from one or more particle
 * systems. A common helper creates the object, lets a callback set the values, assigns the picture
 * and, for a system without a parent, restarts it when it stops. Compound effects pass the
 * transform of their first part as parent, so the other parts are placed relative to it and move
 * with it.
 */
using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Particles;
using Engine.Tweens;

namespace Desktop.Gallery;

/// <summary>Looping particle effects: confetti, a bursting star, a sparkling trail, smoke and a glowing prize.</summary>
static class ParticlesScene
{
    static readonly Color rose = new(1, 0.55f, 0.7f);
    static readonly Color gold = new(1, 0.83f, 0.35f);
    static readonly Color cream = new(1, 0.95f, 0.85f);
    /// <summary>
    /// Stays opaque for the first 60% of a life and then fades to nothing.
    /// </summary>
    static readonly Gradient fadeOut = new((0.6f, Color.White), (1, Color.White.WithAlpha(0)));

    [GallerySubject("Particles", "Boosters/bombRed")]
    internal static void Build()
    {
        GalleryKit.AddCamera().clearColor = new Color(0.42f, 0.2f, 0.34f);
        AddConfetti(0, 380);
        AddStarBurst(-270, 60);
        AddSparklingTrail(250, 60);
        AddSmoke(-270, -700);
        AddPrize(250, -600);
    }

    static void AddConfetti(float x, float y) => Add("confetti", x, y, "confetti", confetti =>
    {
        // Two bursts 0.08 seconds apart, 70 pieces in all, so the cloud does not leave as one
        // sheet.
        confetti.bursts = [new Burst(0, 40), new Burst(0.08f, 30)];
        confetti.shape = EmitterShape.Box;
        confetti.shapeScale = new Vector3(120, 30, 0);
        confetti.colors = [rose, gold, cream, new(0.55f, 0.85f, 1), new(0.65f, 0.9f, 0.5f), new(0.8f, 0.65f, 1)];
        confetti.spread = 80;
        confetti.speed = (500, 1900);
        // Pieces shoot out and are soon braked to about a third of their speed, after which the
        // gravity and flutter shape the fall.
        confetti.speedOverLife = AnimationCurve.Smooth((0, 1), (0.5f, 0.35f), (1, 0.3f));
        confetti.gravity = 1500;
        confetti.life = (1.8f, 3);
        confetti.size = (30, 52);
        confetti.angle = (0, 360);
        confetti.spin = (-200, 200);
        confetti.flutter = (0.6f, 1.8f);
        confetti.sizeOverLife = AnimationCurve.Smooth((0, 0), (0.03f, 1));
        confetti.colorOverLife = fadeOut;
    });

    static void AddStarBurst(float x, float y)
    {
        // The stars are the root of this effect; the ring and the sparks hang on it at (0, 0),
        // which is the centre of the burst.
        var burst = Add("star burst", x, y, "star", stars =>
        {
            stars.duration = 1.6f;
            stars.bursts = [new Burst(0, 9)];
            stars.colors = [gold, cream, rose];
            stars.speed = (350, 700);
            stars.speedOverLife = AnimationCurve.Smooth((0, 1.4f), (0.6f, 0.1f));
            stars.life = (0.7f, 1.1f);
            stars.size = (50, 100);
            stars.angle = (-30, 30);
            stars.spin = (-160, 160);
            stars.sizeOverLife = AnimationCurve.Smooth((0, 0.2f), (0.2f, 1.1f), (0.6f, 1), (1, 0));
        });
        Add("ring", 0, 0, "ring", ring =>
        {
            ring.bursts = [new Burst(0, 1)];
            ring.colors = [cream];
            ring.speed = 0;
            ring.life = 0.5f;
            ring.size = 460;
            // The steep tangent of 3 at the start makes the ring spring open from a tenth of its
            // size and slow down towards the full 460.
            ring.sizeOverLife = new AnimationCurve(new Keyframe(0, 0.1f, 3, 3), new Keyframe(1, 1));
            ring.colorOverLife = new Gradient((0, Color.White.WithAlpha(0.8f)), (1, Color.White.WithAlpha(0)));
        }, burst.Transform);
        Add("sparks", 0, 0, "spark", sparks =>
        {
            // The sparks come after the stars, 6 at 0.05 and 5 at 0.2 seconds, spread over a
            // circle instead of the centre.
            sparks.bursts = [new Burst(0.05f, 6), new Burst(0.2f, 5)];
            sparks.shape = EmitterShape.Circle;
            sparks.shapeScale = new Vector3(300, 300, 0);
            sparks.speed = (40, 120);
            sparks.life = (0.4f, 0.8f);
            sparks.size = (40, 90);
            sparks.sizeOverLife = AnimationCurve.Smooth((0, 0), (0.4f, 1), (1, 0));
        }, burst.Transform);
    }

    static void AddSparklingTrail(float x, float y)
    {
        var star = GalleryKit.AddSprite("Pieces/star", x, y);
        // The first point is the place where the star is created, so the motion starts without a
        // jump.
        Vector3[] path = [new(x, y, 0), new(x + 200, y + 170, 0), new(x, y + 20, 0), new(x - 200, y - 150, 0)];
        // Repeating the first point closes the path: five points in all, ending where the next
        // round begins.
        star.Transform.Follow([.. path, path[0]], 2.4f, isSmooth: true).Looped();

        var trail = star.Owner.AddChild("trail").Add<Trail>();
        // A larger z lies farther back, so the trail is drawn behind the star.
        trail.Transform.LocalPosition = new Vector3(0, 0, 5);
        trail.width = 90;
        trail.softness = 0.8f;
        trail.colorOverLength = new Gradient((0, gold.WithAlpha(0.8f)), (0.5f, rose.WithAlpha(0.5f)), (1, rose.WithAlpha(0)));
        Add("sparkles", 0, 0, "spark", sparkles =>
        {
            // Simulated in the world, the sparkles stay where they were shed while the star flies
            // on; otherwise they would be carried along with it.
            sparkles.loops = sparkles.simulatesInWorld = true;
            // One sparkle per 28 units of travel, so their spacing does not depend on the star's
            // speed. The float divisor matters: 1 / 28 in integers would be 0.
            sparkles.distanceRate = 1 / 28f;
            sparkles.shape = EmitterShape.Circle;
            sparkles.shapeScale = new Vector3(70, 70, 0);
            sparkles.colors = [cream, gold];
            sparkles.speed = (10, 60);
            sparkles.gravity = 120;
            sparkles.life = (0.4f, 1);
            sparkles.size = (24, 70);
            sparkles.sizeOverLife = AnimationCurve.Smooth((0, 0), (0.25f, 1), (1, 0));
        }, star.Transform);
    }

    static void AddSmoke(float x, float y) => Add("smoke", x, y, "smoke", smoke =>
    {
        smoke.loops = true;
        // At 5 puffs a second that live 2.2 to 3.2 seconds, about 11 to 16 overlap and merge into
        // one column.
        smoke.rate = 5;
        smoke.colors = [cream.WithAlpha(0.5f), cream.WithAlpha(0.35f)];
        smoke.spread = 24;
        smoke.speed = (110, 170);
        smoke.life = (2.2f, 3.2f);
        smoke.size = (200, 300);
        smoke.angle = (0, 360);
        smoke.spin = (-25, 25);
        smoke.sizeOverLife = AnimationCurve.Smooth((0, 0.3f), (1, 1.2f));
        // Each puff fades in over the first fifth of its life, so none pops up at full size and
        // strength.
        smoke.colorOverLife = new Gradient((0, Color.White.WithAlpha(0)), (0.2f, Color.White), (1, Color.White.WithAlpha(0)));
    });

    static void AddPrize(float x, float y)
    {
        var rays = Add("rays", x, y, "ray", rays =>
        {
            rays.loops = rays.alignsToVelocity = true;
            rays.duration = 1.5f;
            // Eight rays every 1.5 seconds, each living about 3, so two generations overlap and
            // one brightens while the other fades.
            rays.bursts = [new Burst(0, 8)];
            rays.colors = [gold.WithAlpha(0.5f), cream.WithAlpha(0.4f)];
            rays.speed = 0;
            rays.life = (2.8f, 3.2f);
            rays.size = (260, 380);
            rays.spin = (8, 16);
            rays.colorOverLife = new Gradient((0, Color.White.WithAlpha(0)), (0.5f, Color.White), (1, Color.White.WithAlpha(0)));
        });
        rays.Glow = 0.7f;
        Add("halo", 0, 0, "dot", halo =>
        {
            halo.loops = true;
            halo.duration = 1;
            // One halo a second, each living three, so about three overlap at different points of
            // their fade and the light does not go out between them.
            halo.bursts = [new Burst(0, 1)];
            halo.colors = [gold.WithAlpha(0.35f)];
            halo.speed = 0;
            halo.life = 3;
            halo.size = 900;
            halo.colorOverLife = new Gradient((0, Color.White.WithAlpha(0)), (0.5f, Color.White), (1, Color.White.WithAlpha(0)));
        }, rays.Transform).Glow = 0.7f;
        Add("dots", 0, 0, "dot", dots =>
        {
            dots.loops = true;
            dots.rate = 6;
            dots.shape = EmitterShape.Box;
            dots.shapeScale = new Vector3(300, 160, 0);
            dots.colors = [gold, cream];
            dots.spread = 20;
            dots.speed = (50, 130);
            dots.life = (1, 2);
            dots.size = (40, 90);
            dots.sizeOverLife = AnimationCurve.Smooth((0, 0), (0.3f, 1), (1, 0));
        }, rays.Transform).Glow = 0.7f;
        var prize = GalleryKit.AddSprite("Pieces/heart", x, y, -1);
        prize.Transform.LocalScale *= 1.8f;
        // Yoyo plays every second round backwards, so the heart shrinks as smoothly as it grew and
        // does not snap back.
        prize.Transform.ScaleTo(1.95f, 0.8f).Ease(Ease.InOutSine).Looped(kind: LoopKind.Yoyo);
    }

    /// <summary>
    /// Creates one particle system at a position that is local to the parent, if there is one. The
    /// picture is assigned after the callback, so a callback that sets sprites is overruled.
    /// </summary>
    static ParticleSystem Add(string name, float x, float y, string picture, Action<ParticleSystem> set, Transform? parent = null)
    {
        var owner = new SceneObject(name, parent);
        owner.Transform.LocalPosition = new Vector3(x, y, 0);
        var system = owner.Add(set);
        system.sprites = [Sprite.Named($"Particles/{picture}")];
        // Restarts finite effects such as the confetti for ever. A child gets no such handler,
        // because its root governs the repeats.
        if (parent is null)
            system.Stopped += () => system.Play();
        return system;
    }
}
