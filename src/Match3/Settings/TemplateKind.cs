namespace Modules.Match3;

/// <summary>The templates from which a board creates its objects.</summary>
public enum TemplateKind : ushort
{
    Object = 1,
    SpawnerView = 2,
    Way = 3,
    Protection = 4,
    UnderTileObject = 5,
    Wall = 6,
    Teleport = 7,
    ArtifactExit = 8,
    MaskedSpawner = 9,
    VisualAffectModule = 10,
    BigObjectPartObject = 13,
}
