namespace Modules.Match3;

/// <summary>A homing rocket merged with a line rocket: it carries the line rocket to its target and fires it there.</summary>
public sealed class TargetRocketBooster() : TargetBooster(bigObjectFallDelay: 0)
{
    BoardObjectLogic? carriedLogic;

    public override BoardObjectLogic Clone() => new TargetRocketBooster();

    protected override void Launch(Board board, DamageInfo source, DamageInfo? trigger, bool isCarpetNeeded)
    {
        carriedLogic = trigger?.externalLogic?.Clone();
        ChooseTarget(board, source, isCarpetNeeded);
    }

    protected override ObjectType CarriedType(DamageInfo source) =>
        source.boosterType.HasFlag(BoosterType.HorizontalRocket) ? ObjectType.HorizontalCracker : ObjectType.VerticalCracker;

    protected override void ActivateBoardObject(Board board, Cell cell, DamageInfo damageSource, bool isCarpetNeeded)
    {
        damageSource.type = CarriedType(damageSource);
        damageSource.direction = damageSource.type == ObjectType.HorizontalCracker ? Direction.Horizontal : Direction.Vertical;
        damageSource.isCrackerExecutable = true;
        PlayBlastOf(damageSource.type);
        carriedLogic?.Execute(board, cell.X, cell.Y, damageSource, isCarpetNeeded);
        Strike(board, cell, damageSource, isCarpetNeeded, carriedLogic as RocketBooster);
    }
}
