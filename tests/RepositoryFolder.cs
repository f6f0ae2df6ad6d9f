namespace Tests;

/// <summary>The folder of the solution, for tests that read the game's own sources.</summary>
static class RepositoryFolder
{
    public static string Path { get; } = Find();

    static string Find()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(System.IO.Path.Combine(folder.FullName, "Quenlith.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
