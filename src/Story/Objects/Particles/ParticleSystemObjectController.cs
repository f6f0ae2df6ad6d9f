namespace Modules.Story;

/// <summary>Poses and moves a <see cref="ParticleSystemObject"/>.</summary>
public class ParticleSystemObjectController(ParticleSystemObject effect) : StoryObjectController<StateParticleSystemObjectData>(effect.Transform);
