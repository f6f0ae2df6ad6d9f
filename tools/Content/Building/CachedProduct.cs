using Engine.Formats;

namespace Content.Building;

/// <summary>A product's source hash and its outputs.</summary>
public sealed class CachedProduct
{
    public string key = "";
    public List<string> files = [];
    public List<string> assets = [];
    public ContentIndex entries = new();
}
