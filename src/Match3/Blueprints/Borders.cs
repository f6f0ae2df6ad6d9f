namespace Modules.Match3.Blueprints;

/// <summary>Blueprints of walls, teleports and the artifact exit.</summary>
static class Borders
{
    internal static Dictionary<WallType, BorderObjectBlueprint> Walls => new()
    {
        [WallType.Bamboo] = new() { AppliedDamage = BorderObjectsDamageType.Any },
        [WallType.Stone] = new() { AppliedDamage = BorderObjectsDamageType.Match | BorderObjectsDamageType.Boosters },
        [WallType.Iron] = new()
        {
            MaxHealth = 2,
            AppliedDamage = BorderObjectsDamageType.Boosters,
            IgnoreDamageFrom = [ObjectType.RocketBooster],
        },
    };

    internal static Dictionary<TeleportType, BorderObjectBlueprint> Teleports => new()
    {
        [TeleportType.In] = new(),
        [TeleportType.Out] = new(),
    };

    internal static BorderObjectBlueprint ArtifactExit => new();
}
