using Content.Building;

namespace Content.Tests;

/// <summary>The game's own sources.</summary>
static class Repository
{
    public static SourceTree Sources { get; } = new(RepositoryFolder.Path);
}
