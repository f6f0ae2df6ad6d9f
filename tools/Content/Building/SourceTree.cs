namespace Content.Building;

/// <summary>The repository as the content build sees it: sources by folder, in an order that is the same everywhere.</summary>
public sealed class SourceTree(string root)
{
    public string Root { get; } = Path.GetFullPath(root);

    public string PathOf(string folder) => Path.Combine(Root, folder);

    /// <summary>All files below a folder, none when it is missing. Notes and hidden files are no sources.</summary>
    public IReadOnlyList<string> Files(string folder, string pattern = "*")
    {
        var path = PathOf(folder);
        if (!Directory.Exists(path))
            return [];

        return Directory.EnumerateFiles(path, pattern, SearchOption.AllDirectories)
            .Where(file => !Path.GetFileName(file).StartsWith('.') && !file.EndsWith(".md", StringComparison.Ordinal))
            .Order(StringComparer.Ordinal)
            .ToList();
    }

    /// <summary>The name by which the game loads what is made of a file: its path below a folder, without extension.</summary>
    public string ResourcePath(string folder, string file) =>
        Path.ChangeExtension(Path.GetRelativePath(PathOf(folder), file), null).Replace('\\', '/');

    /// <summary>
    /// A key that starts with the build's own code, since a packer that changed has to pack again:
    /// the folders named, what all packers share, and the records that they write.
    /// </summary>
    public SourceKey KeyWithCode(params string[] folders)
    {
        var key = new SourceKey();
        foreach (var folder in folders.Append("tools/Content/Building").Append("src/Engine/Formats"))
            foreach (var file in Files(folder, "*.cs"))
                key.AddFile(file);
        return key;
    }
}
