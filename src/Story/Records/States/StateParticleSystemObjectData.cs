namespace Modules.Story;

/// <summary>A particle effect in a state.</summary>
public class StateParticleSystemObjectData : StateObjectData
{
    public StateParticleSystemObjectData() { }

    public StateParticleSystemObjectData(StateParticleSystemObjectData other) : base(other) { }
}
