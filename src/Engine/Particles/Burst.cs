namespace Engine.Particles;

/// <summary>Particles born all at once, seconds after the start of each round.</summary>
public readonly record struct Burst(float Time, int Count);
