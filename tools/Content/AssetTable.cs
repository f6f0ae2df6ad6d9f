namespace Content;

/// <summary>
/// The table by which the game finds an asset that stored data refers to: from the asset's identifier to its project path.
/// The identifier is the name that the asset is loaded by, so that a person can write and read it.
/// </summary>
static class AssetTable
{
    /// <summary>Beside the files that the game reads raw.</summary>
    public const string FileName = "StreamingAssets/guids";

    /// <summary>Takes resource paths with extension, such as "Pieces/star.png", and makes sure that no name stands for two assets.</summary>
    public static SortedDictionary<string, string> Of(string root, IEnumerable<string> assets)
    {
        var table = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var asset in assets)
        {
            var name = Path.ChangeExtension(asset, null);
            if (!table.TryAdd(name, "Resources/" + asset))
                throw new ContentException(Path.GetFullPath(root), 1, 1,
                    $"expected a name of its own for each asset: '{name}' is both {table[name]} and Resources/{asset}");
        }
        return table;
    }
}
