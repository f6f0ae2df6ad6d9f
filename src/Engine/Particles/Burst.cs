namespace Engine.Particles;

/// <summary>A number of particles emitted at once, at a time within each emission cycle.</summary>
public readonly record struct Burst(float Time, int Count);
