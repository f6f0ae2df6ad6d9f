using static Modules.Match3.Blueprints.ObjectsLibrary;

namespace Modules.Match3.Blueprints;

/// <summary>What matches of four and more leave behind. Line rockets, bombs and homing rockets still match by colour.</summary>
static class Boosters
{
    /// <summary>It blasts at health 2 and once more at health 1, from wherever it has fallen to.</summary>
    static ObjectProperties TwoBlasts() => new()
    {
        HaveColor = true,
        CanBeMatched = true,
        CanFallDuringDestruction = true,
        AppliedDamage = Pieces.MatchOrBlast,
    };

    /// <summary>Without a colour, but matchable, or its pair with a piece would not count as a move.</summary>
    static ObjectProperties Colorless() => new() { CanBeMatched = true, AppliedDamage = Pieces.MatchOrBlast };

    internal static Dictionary<ObjectType, ObjectBlueprint> All => new()
    {
        [ObjectType.HorizontalCracker] = new() { properties = Health(1, Pieces.Matchable) },
        [ObjectType.VerticalCracker] = new() { properties = Health(1, Pieces.Matchable) },
        [ObjectType.RocketBooster] = new() { properties = Health(1, Pieces.Matchable) },
        [ObjectType.Bomb] = new() { ShouldInitializeWithMaximumHp = true, properties = Health(2, TwoBlasts) },
        [ObjectType.DoubleBomb] = new() { ShouldInitializeWithMaximumHp = true, properties = Health(2, TwoBlasts) },
        [ObjectType.ColorBall] = new() { properties = Health(1, Colorless) },
    };
}
