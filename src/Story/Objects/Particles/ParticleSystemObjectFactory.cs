namespace Modules.Story;

/// <summary>Makes particle effects.</summary>
public class ParticleSystemObjectFactory : Factory<ParticleSystemObject>;
