namespace Content.Tests.Building;

/// <summary>The game's own packed folder.</summary>
public class PackedFilesTest
{
    /// <summary>Such files overwrite each other on Windows and macOS, and publishing keeps only one of them on any system.</summary>
    [Fact]
    public void NoTwoPathsDifferOnlyInCase()
    {
        var clashes = Directory.EnumerateFileSystemEntries(Repository.Sources.PathOf("packed"), "*", SearchOption.AllDirectories)
            .GroupBy(path => path, StringComparer.OrdinalIgnoreCase)
            .Where(paths => paths.Count() > 1)
            .Select(paths => string.Join(" and ", paths));

        Assert.Empty(clashes);
    }
}
