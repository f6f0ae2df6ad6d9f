namespace Modules.Match3;

/// <summary>A double bomb's second blast. A homing rocket that carries a bomb ends in it too.</summary>
public sealed class DoubleBombBoosterSecond() : BombBoosterSecond(LargeLength, FxType.BombExplosionLarge)
{
    public override BoardObjectLogic Clone() => new DoubleBombBoosterSecond();
}
