namespace Modules.Match3;

/// <summary>The lamp: when it breaks, it fires like a colour ball with a random colour.</summary>
public sealed class PlasmaLamp : OneColorBallBooster
{
    public PlasmaLamp() => isColorBallVfxNeeded = false;

    public override BoardObjectLogic Clone() => new PlasmaLamp();

    protected override bool IsNeedNewTargetColor(DamageInfo damageSource) => true;
}
