using System.Numerics;

namespace Engine.Particles;

/// <summary>
/// Decides when and where particles are emitted. One long step emits the same particles as many short ones, each at its own time
/// and position.
/// </summary>
sealed class Emitter(ParticleSystem system)
{
    /// <summary>Seconds since the emission cycle began.</summary>
    float clock;

    /// <summary>Fractions of a particle accumulated by the time and distance rates.</summary>
    float due;
    float distanceDue;
    Vector3? lastPosition;

    internal bool IsOn { get; private set; }

    /// <summary>Begins the first emission cycle.</summary>
    internal void Begin()
    {
        IsOn = true;
        clock = 0;
        due = 0;
        distanceDue = 0;
        ResetPosition();
    }

    internal void End() => IsOn = false;

    /// <summary>Forgets the last position, so that a teleport emits nothing along the way.</summary>
    internal void ResetPosition() => lastPosition = null;

    internal void Advance(float deltaTime)
    {
        var position = system.Transform.Position;
        var from = lastPosition ?? position;
        lastPosition = position;
        if (!IsOn)
            return;

        EmitAlong(from, position, deltaTime);
        var left = deltaTime;
        while (IsOn)
        {
            var cycle = MathF.Max(system.duration, GameLoop.StepSeconds);
            var step = MathF.Min(left, cycle - clock);
            EmitDuring(step, left, deltaTime, from, position);
            clock += step;
            left -= step;
            if (clock < cycle)
                return;

            clock = 0;
            IsOn = system.loops;
        }
    }

    /// <param name="left">Seconds from the start of this interval to the end of the whole step.</param>
    void EmitDuring(float step, float left, float whole, Vector3 from, Vector3 to)
    {
        foreach (var burst in system.bursts)
            if (burst.Time >= clock && burst.Time < clock + step)
                for (var i = 0; i < burst.Count; i++)
                    EmitAged(left - (burst.Time - clock), (i + Chance.Value) / burst.Count);

        if (system.rate <= 0)
            return;
        due += system.rate * step;
        for (; due >= 1; due--)
            EmitAged(left - step + (due - 1) / system.rate, Chance.Value);

        void EmitAged(float age, float spreadFraction) => Emit(Vector3.Lerp(to, from, whole > 0 ? age / whole : 0), age, spreadFraction);
    }

    void EmitAlong(Vector3 from, Vector3 to, float deltaTime)
    {
        var distance = Vector3.Distance(from, to);
        if (system.distanceRate <= 0 || distance <= 0)
            return;

        distanceDue += distance * system.distanceRate;
        for (; distanceDue >= 1; distanceDue--)
        {
            var back = (distanceDue - 1) / system.distanceRate / distance;
            Emit(Vector3.Lerp(to, from, back), back * deltaTime, Chance.Value);
        }
    }

    /// <param name="spreadFraction">Its direction as a fraction of the spread, from 0 to 1, so that a burst can be spread evenly.</param>
    void Emit(Vector3 position, float age, float spreadFraction)
    {
        var (start, degrees) = PickStart(spreadFraction);
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var particle = new Particle
        {
            sprite = system.sprites.Length > 0 ? system.sprites[Chance.Range(0, system.sprites.Length)] : null,
            color = system.colors.Length > 0 ? system.colors[Chance.Range(0, system.colors.Length)] : Color.White,
            position = start,
            velocity = new Vector2(cos, sin) * system.speed.Sample(),
            size = system.size.Sample(),
            angle = system.angle.Sample() + (system.alignsToVelocity ? degrees - 90 : 0),
            spin = system.spin.Sample(),
            flutter = Chance.Value,
            flutterRate = system.flutter.Sample(),
            age = age,
            life = system.life.Sample(),
        };
        if (system.simulatesInWorld)
            ToWorld(ref particle, position);
        system.Add(particle);
    }

    /// <summary>Picks a start position within the shape, and a direction.</summary>
    (Vector3 Position, float Degrees) PickStart(float spreadFraction)
    {
        var deviation = (spreadFraction - 0.5f) * system.spread;
        if (system.shape == EmitterShape.Point)
            return (Vector3.Zero, system.direction + deviation);
        if (system.shape == EmitterShape.Box)
            return ((new Vector3(Chance.Value, Chance.Value, Chance.Value) - new Vector3(0.5f)) * system.shapeScale, system.direction + deviation);

        var degrees = spreadFraction * 360;
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var distance = MathF.Sqrt(Chance.Value) / 2;
        return (new Vector3(cos, sin, 0) * distance * system.shapeScale, degrees);
    }

    /// <summary>Converts a particle from the object's local space to world space.</summary>
    void ToWorld(ref Particle particle, Vector3 position)
    {
        var world = system.Transform.World;
        var scale = system.Transform.WorldScale.Y;
        particle.position = position + Vector3.TransformNormal(particle.position, world);
        particle.velocity = Vector2.TransformNormal(particle.velocity, world);
        particle.size *= scale;
        particle.angle += system.Transform.Angle;
    }
}
