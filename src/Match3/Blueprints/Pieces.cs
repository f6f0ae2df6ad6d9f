using static Modules.Match3.Blueprints.ObjectsLibrary;

namespace Modules.Match3.Blueprints;

/// <summary>Blueprints of the pieces that are swapped and matched by colour.</summary>
static class Pieces
{
    /// <summary>Matches hit pieces; neighbours' matches must not, or every match would eat its surroundings.</summary>
    internal const DamageType MatchOrBlast = DamageType.UsualDestroy | DamageType.Match;

    internal static ObjectProperties Matchable() => new() { HaveColor = true, CanBeMatched = true, AppliedDamage = MatchOrBlast };

    internal static Dictionary<ObjectType, ObjectBlueprint> All => new()
    {
        [ObjectType.Object] = new() { properties = Health(1, Matchable) },
        [ObjectType.RandomColored] = new() { properties = Health(1, Matchable) },
        [ObjectType.Mail] = new() { properties = Health(1, Matchable) },
    };
}
