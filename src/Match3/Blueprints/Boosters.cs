namespace Modules.Match3.Blueprints;

/// <summary>Blueprints of the boosters, and the logics of merges and tools. Line rockets, bombs and homing rockets still match by colour.</summary>
static class Boosters
{
    /// <summary>A booster that fires once.</summary>
    internal static ObjectBlueprint Firing(BoardObjectLogic logic, Func<ObjectProperties> rules)
    {
        var properties = rules();
        properties.ExternalLogic = logic;
        return new ObjectBlueprint { properties = [properties] };
    }

    /// <summary>It blasts at health 2 and once more at health 1, from wherever it has fallen to.</summary>
    static ObjectBlueprint TwoBlasts(BombBooster first, BombBooster second) =>
        new() { ShouldInitializeWithMaximumHp = true, properties = [Blast(second), Blast(first)] };

    static ObjectProperties Blast(BombBooster logic) => new()
    {
        ExternalLogic = logic,
        HaveColor = true,
        CanBeMatched = true,
        CanFallDuringDestruction = true,
        AppliedDamage = Pieces.MatchOrBlast,
    };

    /// <summary>Without a colour, but matchable, or its pair with a piece would not count as a move.</summary>
    static ObjectProperties Colorless() => new() { CanBeMatched = true, AppliedDamage = Pieces.MatchOrBlast };

    internal static Dictionary<ObjectType, ObjectBlueprint> All => new()
    {
        [ObjectType.HorizontalCracker] = Firing(new HorizontalRocketBooster(), Pieces.Matchable),
        [ObjectType.VerticalCracker] = Firing(new VerticalRocketBooster(), Pieces.Matchable),
        [ObjectType.RocketBooster] = Firing(new OneTargetBooster(), Pieces.Matchable),
        [ObjectType.Bomb] = TwoBlasts(new OneBombBoosterFirst(), new OneBombBoosterSecond()),
        [ObjectType.DoubleBomb] = TwoBlasts(new DoubleBombBoosterFirst(), new DoubleBombBoosterSecond()),
        [ObjectType.ColorBall] = Firing(new OneColorBallBooster(), Colorless),
    };

    /// <summary>The logic for each pair of merged boosters. A pair without an entry is swapped like two pieces.</summary>
    internal static Dictionary<BoosterType, BoardObjectLogic> Merges => new()
    {
        [BoosterType.DoubleHRockets] = new DoubleRocketBooster(),
        [BoosterType.DoubleVRockets] = new DoubleRocketBooster(),
        [BoosterType.DoubleDRockets] = new DoubleRocketBooster(),
        [BoosterType.BigBomb] = new DoubleBombBooster(),
        [BoosterType.BombedRocketsH] = new BombRocketBooster(),
        [BoosterType.BombedRocketsV] = new BombRocketBooster(),
        [BoosterType.TripleTargets] = new DoubleTargetBooster(),
        [BoosterType.TargetRocketH] = new TargetRocketBooster(),
        [BoosterType.TargetRocketV] = new TargetRocketBooster(),
        [BoosterType.TargetBomb] = new TargetBombBooster(),
        [BoosterType.Targetopocalypse] = new TargetGeneratingColorBallBooster(),
        [BoosterType.RocketopocalypseH] = new RocketGeneratingColorBallBooster(),
        [BoosterType.RocketopocalypseV] = new RocketGeneratingColorBallBooster(),
        [BoosterType.Bombopacalypse] = new BombGeneratingColorBallBooster(),
        [BoosterType.TotalDestroy] = new DoubleColorBallBooster(),
    };

    internal static Dictionary<InLevelBoosterType, BoardObjectLogic> Tools => new()
    {
        [InLevelBoosterType.Trowel] = new HummerInLvlBooster(),
        [InLevelBoosterType.Hammer] = new BombInLvlBooster(),
        [InLevelBoosterType.Rollers] = new RollerInLvlBooster(),
    };
}
