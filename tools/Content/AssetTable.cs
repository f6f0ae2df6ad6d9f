namespace Content;

/// <summary>
/// The table by which the game finds an asset that stored data refers to: from the asset's identifier to its project path.
/// The identifier is the name that the asset is loaded by, so that a person can write and read it.
/// </summary>
static class AssetTable
{
    /// <summary>Beside the files that the game reads raw.</summary>
    public const string FileName = "StreamingAssets/guids";

    /// <summary>Takes resource paths with extension: "Pieces/star.png". Of several kinds under one name the first stands for all.</summary>
    public static SortedDictionary<string, string> Of(IEnumerable<string> assets)
    {
        var table = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var asset in assets)
            table.TryAdd(Path.ChangeExtension(asset, null), "Resources/" + asset);
        return table;
    }
}
