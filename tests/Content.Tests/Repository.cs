using Content.Building;

namespace Content.Tests;

/// <summary>The game's own sources.</summary>
static class Repository
{
    public static SourceTree Sources { get; } = new(Find());

    static string Find()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Quenlith.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
