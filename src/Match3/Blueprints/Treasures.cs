using static Modules.Match3.Blueprints.ObjectsLibrary;

namespace Modules.Match3.Blueprints;

/// <summary>Blueprints of the kinds that are not collected by hits: artifacts, covered and hidden things, cookies, photos and toy rockets.</summary>
static class Treasures
{
    static ObjectProperties Artifact() => new() { IsIndestructible = true, AppliedDamage = DamageType.None };

    static ObjectProperties BigArtifact() => new() { CanBeMoved = false, IsIndestructible = true, AppliedDamage = DamageType.None };

    static ObjectProperties Untouchable() => new()
    {
        CanFall = false,
        CanBeMoved = false,
        AppliedDamage = DamageType.None,
        IsAcceptWebSpread = false,
        IsAcceptOilSpread = false,
    };

    /// <summary>It would lose its colour if it had none here, but it must not match.</summary>
    static ObjectProperties ToyRocket() => new()
    {
        CanFall = false,
        CanBeMoved = false,
        HaveColor = true,
        IsIndestructible = true,
        ExternalLogic = new ToyRocketLogic(),
        AppliedDamage = DamageType.None,
    };

    static ObjectProperties Covered() => new() { CanBeMoved = false };

    static ObjectProperties Hidden() => new() { CanFall = false, CanBeMoved = false };

    internal static Dictionary<ObjectType, ObjectBlueprint> All => new()
    {
        [ObjectType.Artifact] = new() { IsArtifact = true, properties = Health(1, Artifact) },
        [ObjectType.BigArtifact] = new()
        {
            IsArtifact = true,
            BigObjectSettings = new BigObjectSettings(2, 2) { IsTargetBoosterFallDelayActive = true },
            properties = Health(1, BigArtifact),
        },
        [ObjectType.Diamond] = new() { CanExistWithoutProtection = false, properties = Health(1, Covered) },
        [ObjectType.HiddenMask] = new() { CanExistWithoutProtection = false, properties = Health(1, Hidden) },
        [ObjectType.Cookie] = new() { properties = Health(1, Untouchable) },
        [ObjectType.Hamster] = new() { properties = Health(1, Untouchable) },
        [ObjectType.PolaroidPhoto] = new() { properties = Health(1, Untouchable) },
        [ObjectType.ToyRocket] = new()
        {
            BigObjectSettings = new BigObjectSettings(1, 2) { IsDirectionDependedObject = true },
            properties = Health(1, ToyRocket),
        },
    };
}
