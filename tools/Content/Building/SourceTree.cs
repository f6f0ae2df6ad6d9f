namespace Content.Building;

/// <summary>Lists the repository's source files for the content build, in a deterministic order.</summary>
public sealed class SourceTree(string root)
{
    public string Root { get; } = Path.GetFullPath(root);

    public string PathOf(string folder) => Path.Combine(Root, folder);

    /// <summary>All files below a folder, except Markdown and hidden files; empty if the folder is missing.</summary>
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

    /// <summary>A file's resource path: its path below a folder, without extension.</summary>
    public string ResourcePath(string folder, string file) =>
        Path.ChangeExtension(Path.GetRelativePath(PathOf(folder), file), null).Replace('\\', '/');

    /// <summary>
    /// A key seeded with the build's own code, so that changing a packer rebuilds its products. It covers the given folders, the shared
    /// build code and the record formats.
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
