namespace Modules.Match3;

/// <summary>The colour ball alone: it destroys every object of one colour, boosters included.</summary>
public class OneColorBallBooster : ColorBallBooster
{
    public OneColorBallBooster() => isDestroyAvailable = true;

    public override BoardObjectLogic Clone() => new OneColorBallBooster();

    protected override bool IsCellTypeAvailable(Cell cell) => IsColored(cell);

    /// <summary>Only the piece or mail that it was swapped with gives the colour; a blast does not.</summary>
    protected override bool IsNeedNewTargetColor(DamageInfo damageSource) =>
        base.IsNeedNewTargetColor(damageSource) || damageSource.type is not (ObjectType.Object or ObjectType.Mail);
}
