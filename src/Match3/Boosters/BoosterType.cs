namespace Modules.Match3;

/// <summary>The effects of boosters, as a set: two merged boosters are the union of their effects.</summary>
[Flags]
public enum BoosterType : byte
{
    None = 0,

    /// <summary>The rocket that seeks a goal.</summary>
    Target = 1,
    HorizontalRocket = 2,
    Bomb = 4,

    /// <summary>The colour ball.</summary>
    Rainbow = 8,
    VerticalRocket = 16,

    /// <summary>Two colour balls merged.</summary>
    TotalDestroy = 32,

    Bombopacalypse = Rainbow | Bomb,
    RocketopocalypseH = Rainbow | HorizontalRocket,
    RocketopocalypseV = Rainbow | VerticalRocket,
    Targetopocalypse = Rainbow | Target,
    TripleTargets = Target,
    TargetBomb = Target | Bomb,
    TargetRocketH = Target | HorizontalRocket,
    TargetRocketV = Target | VerticalRocket,
    BigBomb = Bomb,
    BombedRocketsH = Bomb | HorizontalRocket,
    BombedRocketsV = Bomb | VerticalRocket,
    DoubleHRockets = HorizontalRocket,
    DoubleVRockets = VerticalRocket,
    DoubleDRockets = HorizontalRocket | VerticalRocket,
}
