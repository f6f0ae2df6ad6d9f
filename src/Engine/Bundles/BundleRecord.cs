namespace Engine.Bundles;

/// <summary>What a bundle's file holds, as JSON: data only, by the names that it is loaded by.</summary>
public sealed class BundleRecord
{
    public string name = "";

    /// <summary>PNG files.</summary>
    public Dictionary<string, byte[]> pictures = [];

    /// <summary>Pairs of left and right, 16 bits each, at the mixer's rate.</summary>
    public Dictionary<string, byte[]> sounds = [];

    public Dictionary<string, string> texts = [];
    public Dictionary<string, TemplateRecord> templates = [];
}
