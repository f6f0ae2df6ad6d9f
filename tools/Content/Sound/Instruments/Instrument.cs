namespace Content.Sound.Instruments;

/// <summary>A few layers that sound together.</summary>
public sealed record Instrument(string Name, List<Layer> Layers);
