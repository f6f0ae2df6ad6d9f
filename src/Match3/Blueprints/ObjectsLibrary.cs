using Engine;

namespace Modules.Match3.Blueprints;

/// <summary>Builds the library of everything that can stand on a board.</summary>
public static class ObjectsLibrary
{
    public static Library Build()
    {
        var library = new Library
        {
            Name = Library.AssetName,
            objects = new[] { Pieces.All, Boosters.All, Obstacles.All, Treasures.All }.SelectMany(kinds => kinds).ToDictionary(),
            boosters = Boosters.Merges,
            inLevelBoosters = Boosters.Tools,
            protections = Protections.All,
            walls = Borders.Walls,
            teleports = Borders.Teleports,
            artifactExit = Borders.ArtifactExit,
        };
        AddLooks(library);
        AddBoosterObjects(library);
        return library;
    }

    /// <summary>One separate record of the same rules for each health, so that changing one leaves the others alone.</summary>
    internal static List<T> Health<T>(int count, Func<T> rules) => [.. Enumerable.Range(0, count).Select(_ => rules())];

    static void AddBoosterObjects(Library library)
    {
        foreach (var (kind, blueprint) in library.objects)
            if (Resources.Find<SceneObject>(BoosterObject.PathOf(kind)) is { } template)
                blueprint.properties.ForEach(rules => rules.ExternalBoosterObject = template.Get<BoosterObject>());
    }

    static void AddLooks(Library library)
    {
        foreach (var (kind, blueprint) in library.objects)
            blueprint.Visual = VisualSettings.For(kind);
        foreach (var (kind, blueprint) in library.protections)
            blueprint.Visual = VisualSettings.For(kind);
        foreach (var (kind, blueprint) in library.walls)
            blueprint.Visual = VisualSettings.For(kind);
        foreach (var (kind, blueprint) in library.teleports)
            blueprint.Visual = VisualSettings.For(kind);
        library.artifactExit?.Visual = VisualSettings.ForArtifactExit();
    }
}
