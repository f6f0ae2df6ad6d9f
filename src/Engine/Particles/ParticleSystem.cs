using System.Buffers;
using System.Numerics;
using Engine.Animation;
using Engine.Drawing;

namespace Engine.Particles;

/// <summary>
/// Gives birth to particles, moves them and draws them. It lives by scaled time and without a window too: how long it plays and
/// whether any particle is left can decide what happens next in the game.
/// </summary>
public sealed partial class ParticleSystem : Renderer, IAnimated
{
    readonly Emitter emitter;

    /// <summary>Rented while the system is on, since effects are made and destroyed by the dozen.</summary>
    Particle[] particles = [];
    bool isPlaying;
    bool isPaused;

    /// <summary>What gravity adds to the speed in a second, as the particles see it.</summary>
    Vector2 pull;

    public ParticleSystem() => emitter = new Emitter(this);

    /// <summary>Told once for each play, when nothing more will be born and all particles are dead.</summary>
    public event Action? Stopped;

    /// <summary>Particles that are alive.</summary>
    public int LiveCount { get; private set; }

    /// <summary>More particles will be born.</summary>
    public bool IsEmitting => emitter.IsOn;

    AnimationStage IAnimated.Stage => AnimationStage.Particles;

    /// <summary>Goes on after a pause, else begins from the start.</summary>
    public void Play(bool withChildren = true) => Each(withChildren, static system =>
    {
        if (!system.isPaused)
            system.emitter.Begin();
        system.isPaused = false;
        system.isPlaying = true;
    });

    /// <summary>Holds all particles where they are.</summary>
    public void Pause(bool withChildren = true) => Each(withChildren, static system => system.isPaused = system.isPlaying);

    /// <summary>Nothing more is born; the particles that are alive finish their lives, also after a pause.</summary>
    public void Stop(bool withChildren = true) => Each(withChildren, static system =>
    {
        system.emitter.End();
        system.isPaused = false;
    });

    /// <summary>Removes all particles at once.</summary>
    public void Clear(bool withChildren = true) => Each(withChildren, static system =>
    {
        system.LiveCount = 0;
        system.emitter.ResetPosition();
        system.Rebuild();
    });

    void IAnimated.Animate(float deltaTime)
    {
        if (!isPlaying || isPaused)
            return;

        deltaTime *= simulationSpeed;
        pull = gravity == 0 ? default : Rotate(new Vector2(0, -gravity), simulatesInWorld ? 0 : -Transform.Angle);
        Move(deltaTime);
        emitter.Advance(deltaTime);
        Rebuild();
        if (IsEmitting || LiveCount > 0)
            return;

        isPlaying = false;
        Listeners.Call(Stopped, this, static listener => listener());
    }

    protected internal override Matrix4x4 Placement => simulatesInWorld ? Matrix4x4.Identity : base.Placement;

    protected override void Build(Mesh mesh)
    {
        for (var i = 0; i < LiveCount; i++)
            ParticleShape.Add(mesh, particles[i], sizeOverLife?.Evaluate(particles[i].Progress) ?? 1, colorOverLife?.At(particles[i].Progress) ?? Color.White);
    }

    /// <summary>Takes in a newborn, unless it would be dead already.</summary>
    internal void Add(in Particle particle)
    {
        if (particle.age >= particle.life || LiveCount == Limit)
            return;

        if (LiveCount == particles.Length)
            ReplaceBuffer(ArrayPool<Particle>.Shared.Rent(LiveCount + 1));
        particles[LiveCount++] = particle;
        Move(ref particles[LiveCount - 1], particle.age);
    }

    private protected override void OnSwitched()
    {
        base.OnSwitched();
        if (!isOn)
        {
            isPlaying = false;
            isPaused = false;
            LiveCount = 0;
            emitter.End();
            ReplaceBuffer([]);
        }
        else if (playsWhenEnabled)
            Play(withChildren: false);
    }

    void ReplaceBuffer(Particle[] buffer)
    {
        particles.AsSpan(0, LiveCount).CopyTo(buffer);
        ArrayPool<Particle>.Shared.Return(particles, clearArray: true);
        particles = buffer;
    }

    /// <summary>Keeps the order of those that live on, so that none jumps in front of another.</summary>
    void Move(float deltaTime)
    {
        var kept = 0;
        for (var i = 0; i < LiveCount; i++)
        {
            ref var particle = ref particles[i];
            particle.age += deltaTime;
            if (particle.age >= particle.life)
                continue;

            Move(ref particle, deltaTime);
            particles[kept++] = particle;
        }

        LiveCount = kept;
    }

    void Move(ref Particle particle, float deltaTime)
    {
        var gain = pull * deltaTime;
        var way = (particle.velocity + gain / 2) * deltaTime * (speedOverLife?.Evaluate(particle.Progress) ?? 1);
        particle.position += new Vector3(way, 0);
        particle.velocity += gain;
        particle.angle += particle.spin * deltaTime;
        particle.flutter += particle.flutterRate * deltaTime;
    }

    static Vector2 Rotate(Vector2 vector, float degrees) => Vector2.Transform(vector, Matrix3x2.CreateRotation(degrees * MathF.PI / 180));

    void Each(bool withChildren, Action<ParticleSystem> call)
    {
        call(this);
        if (withChildren)
            Below(Transform, call);
    }

    static void Below(Transform place, Action<ParticleSystem> call)
    {
        foreach (var child in place.ChildList)
        {
            if (child.Owner.Find<ParticleSystem>() is { } system)
                call(system);
            Below(child, call);
        }
    }
}
