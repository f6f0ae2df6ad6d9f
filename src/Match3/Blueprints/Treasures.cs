using static Modules.Match3.Blueprints.ObjectsLibrary;

namespace Modules.Match3.Blueprints;

/// <summary>What is won by other means than hits: by reaching an exit, by losing its cover, by being fed or walked to.</summary>
static class Treasures
{
    static readonly ObjectProperties artifact = new() { AppliedDamage = DamageType.None };

    static readonly ObjectProperties bigArtifact = new() { CanBeMoved = false, AppliedDamage = DamageType.None };

    static readonly ObjectProperties untouchable = new() { CanFall = false, CanBeMoved = false, AppliedDamage = DamageType.None };

    /// <summary>It would lose its colour if it had none here, but it must not match.</summary>
    static readonly ObjectProperties toyRocket = new()
    {
        CanFall = false,
        CanBeMoved = false,
        HaveColor = true,
        AppliedDamage = DamageType.None,
    };

    static readonly ObjectProperties covered = new() { CanBeMoved = false };

    static readonly ObjectProperties hidden = new() { CanFall = false, CanBeMoved = false };

    internal static Dictionary<ObjectType, ObjectBlueprint> All => new()
    {
        [ObjectType.Artifact] = new() { IsArtifact = true, properties = Health(1, artifact) },
        [ObjectType.BigArtifact] = new() { IsArtifact = true, BigObjectSettings = new(2, 2), properties = Health(1, bigArtifact) },
        [ObjectType.Diamond] = new() { CanExistWithoutProtection = false, properties = Health(1, covered) },
        [ObjectType.HiddenMask] = new() { CanExistWithoutProtection = false, properties = Health(1, hidden) },
        [ObjectType.Cookie] = new() { properties = Health(1, untouchable) },
        [ObjectType.Hamster] = new() { properties = Health(1, untouchable) },
        [ObjectType.PolaroidPhoto] = new() { properties = Health(1, untouchable) },
        [ObjectType.ToyRocket] = new()
        {
            BigObjectSettings = new BigObjectSettings(1, 2) { IsDirectionDependedObject = true },
            properties = Health(1, toyRocket),
        },
    };
}
