using System.Numerics;
using Engine.Animation;
using Engine.Drawing;

namespace Engine.Particles;

/// <summary>What it emits. All can be changed at any time and holds for those born from then on.</summary>
public sealed partial class ParticleSystem
{
    /// <summary>More than these are never alive; a mistake in an effect doesn't stop the game.</summary>
    const int Limit = 2000;

    /// <summary>Begins whenever it is enabled.</summary>
    public bool playsWhenEnabled = true;

    /// <summary>Seconds in which particles are born: one round.</summary>
    public float duration = 1;

    /// <summary>Begins a new round after each, until it is stopped.</summary>
    public bool loops;

    /// <summary>Particles born a second.</summary>
    public float rate;

    /// <summary>Particles born on each unit of the way that the object moves.</summary>
    public float distanceRate;

    [Shared] public Burst[] bursts = [];

    public EmitterShape shape;

    /// <summary>Width, height and depth of the shape.</summary>
    public Vector3 shapeScale = Vector3.One;

    /// <summary>Where particles fly, in degrees; those of a circle fly away from its centre.</summary>
    public float direction = 90;

    /// <summary>The angle that their directions are spread over.</summary>
    public float spread = 360;

    /// <summary>Particles stay where they are when the object moves on.</summary>
    public bool simulatesInWorld;

    /// <summary>How fast it lives, against the time of the game.</summary>
    public float simulationSpeed = 1;

    /// <summary>Each particle shows one of them.</summary>
    [Shared] public Sprite[] sprites = [];

    /// <summary>Each particle has one of them; none is white.</summary>
    [Shared] public Color[] colors = [];

    /// <summary>Seconds.</summary>
    public FloatRange life = 1;

    /// <summary>The longer side of the picture, in units.</summary>
    public FloatRange size = 32;

    /// <summary>Units a second.</summary>
    public FloatRange speed = 100;

    /// <summary>Units a second that the speed downwards grows by each second.</summary>
    public float gravity;

    /// <summary>The turn that particles are born with, in degrees.</summary>
    public FloatRange angle;

    /// <summary>Degrees a second.</summary>
    public FloatRange spin;

    /// <summary>Turns a second about the picture's own upright axis, as of falling paper.</summary>
    public FloatRange flutter;

    /// <summary>Points the upper side of the picture where the particle is born to fly.</summary>
    public bool alignsToVelocity;

    /// <summary>Multiplies the size along the life, from 0 to 1.</summary>
    [Shared] public AnimationCurve? sizeOverLife;

    /// <summary>Multiplies the speed.</summary>
    [Shared] public AnimationCurve? speedOverLife;

    /// <summary>Multiplies the colour.</summary>
    [Shared] public Gradient? colorOverLife;
}
