namespace Modules.Match3;

/// <summary>A bomb's second blast.</summary>
public sealed class OneBombBoosterSecond() : BombBoosterSecond(SmallLength, FxType.BombExplosion)
{
    public override BoardObjectLogic Clone() => new OneBombBoosterSecond();
}
