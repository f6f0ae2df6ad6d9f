namespace Content;

/// <summary>
/// The table that maps an asset's identifier to its project path, for the asset links in stored data. The identifier is the asset's
/// resource path, so that people can read and write it.
/// </summary>
static class AssetTable
{
    /// <summary>In the streaming folder, with the other files that the game reads directly.</summary>
    public const string FileName = "StreamingAssets/guids";

    /// <summary>Builds the table from resource paths with extension, such as "Pieces/star.png", and rejects duplicate names.</summary>
    public static SortedDictionary<string, string> Of(string root, IEnumerable<string> assets)
    {
        var table = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var asset in assets)
        {
            var name = Path.ChangeExtension(asset, null);
            if (!table.TryAdd(name, "Resources/" + asset))
                throw new ContentException(Path.GetFullPath(root), 1, 1,
                    $"expected a unique name for each asset: '{name}' is both {table[name]} and Resources/{asset}");
        }
        return table;
    }
}
