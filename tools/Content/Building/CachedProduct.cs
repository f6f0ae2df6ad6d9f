using Engine.Formats;

namespace Content.Building;

/// <summary>What a product was made from and into.</summary>
public sealed class CachedProduct
{
    public string key = "";
    public List<string> files = [];
    public List<string> assets = [];
    public ContentIndex entries = new();
}
