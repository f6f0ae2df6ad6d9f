using Engine;
using Engine.Particles;

namespace Modules.Match3;

/// <summary>Turns the particles of some systems of an effect.</summary>
public sealed class ParticleRotator : Component
{
    public List<ParticleSystem> rotatedSystems = [];

    /// <summary>The angle in degrees with which particles are born from now on. Setting it clears those that are alive.</summary>
    public float Rotation
    {
        set
        {
            foreach (var system in rotatedSystems)
            {
                system.angle = value;
                system.Clear();
            }
        }
    }
}
