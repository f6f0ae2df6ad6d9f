using System.Numerics;
using Engine.Drawing;

namespace Engine.Particles;

/// <summary>The state of one particle.</summary>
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

    /// <summary>The phase of its flutter, in turns, and its rate, in turns per second.</summary>
    internal float flutter;
    internal float flutterRate;

    /// <summary>Seconds.</summary>
    internal float age;
    internal float life;

    /// <summary>The elapsed fraction of its lifetime.</summary>
    internal readonly float Progress => age / life;
}
