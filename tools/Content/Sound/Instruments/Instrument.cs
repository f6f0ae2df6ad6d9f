namespace Content.Sound.Instruments;

/// <summary>A few layers that sound together.</summary>
public sealed record Instrument(string Name, List<Layer> Layers)
{
    /// <summary>Whether its tones are heard as pitches, not as knocks or noise.</summary>
    public bool IsPitched => Layers.Exists(layer => layer.IsPitched);
}
