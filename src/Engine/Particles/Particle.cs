using System.Numerics;
using Engine.Drawing;

namespace Engine.Particles;

/// <summary>A small picture with a short life.</summary>
struct Particle
{
    internal Sprite? sprite;
    internal Color color;
    internal Vector3 position;

    /// <summary>Units a second.</summary>
    internal Vector2 velocity;
    internal float size;
    internal float angle;

    /// <summary>Degrees a second.</summary>
    internal float spin;

    /// <summary>Where it is in its turning over, and how many turns a second.</summary>
    internal float flutter;
    internal float flutterRate;

    /// <summary>Seconds.</summary>
    internal float age;
    internal float life;

    /// <summary>The share of its life that is over.</summary>
    internal readonly float Progress => age / life;
}
