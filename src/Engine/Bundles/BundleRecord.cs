namespace Engine.Bundles;

/// <summary>The JSON content of a bundle file: data only, keyed by asset name.</summary>
public sealed class BundleRecord
{
    public string name = "";

    /// <summary>PNG files.</summary>
    public Dictionary<string, byte[]> pictures = [];

    /// <summary>Interleaved 16-bit stereo samples at the mixer's rate.</summary>
    public Dictionary<string, byte[]> sounds = [];

    public Dictionary<string, string> texts = [];
    public Dictionary<string, TemplateRecord> templates = [];
}
