using Engine;
using Engine.Particles;

namespace Modules.Match3;

/// <summary>Reports that the particle system on the same object has stopped.</summary>
[Requires(typeof(ParticleSystem))]
public sealed class ParticleCallbackListener : Component
{
    public event Action? OnParticleStopped;

    protected override void OnCreated() => Get<ParticleSystem>().Stopped += () => OnParticleStopped?.Invoke();
}
