namespace Modules.Match3.Blueprints;

/// <summary>Builds the library of everything that can stand on a board.</summary>
public static class ObjectsLibrary
{
    public static Library Build() => new()
    {
        Name = Library.AssetName,
        objects = new[] { Pieces.All, Boosters.All, Obstacles.All, Treasures.All }.SelectMany(kinds => kinds).ToDictionary(),
        protections = Protections.All,
        walls = Borders.Walls,
        teleports = Borders.Teleports,
        artifactExit = Borders.ArtifactExit,
    };

    /// <summary>The same rules at every health.</summary>
    internal static List<ObjectProperties> Health(int count, ObjectProperties rules) => [.. Enumerable.Repeat(rules, count)];

    internal static List<ProtectionProperties> Health(int count, ProtectionProperties rules) => [.. Enumerable.Repeat(rules, count)];
}
